using System.IO;
using com.stonecrow.vyr.content;

namespace LocalServer.Profiles;

/// <summary>A head or a frame, as the clients' table has it.</summary>
/// <param name="Fraction">Of a head.</param>
/// <param name="IsFree">Everybody has it from the start.</param>
internal sealed record Look(int Id, bool IsHead, int Fraction, string Icon, bool IsFree);

/// <summary>All heads and frames. The clients read the same table.</summary>
internal sealed class Looks
{
    private const string TableName = "avatarnew.json";
    private const int HeadKind = 1;

    private readonly Dictionary<int, Look> looks = [];

    public Looks(string contentFolder)
    {
        foreach (var (_, row) in RecordFile.Parse(Path.Combine(contentFolder, "configjson", TableName), TableName).AsObject())
        {
            int id = Number(row!, "id");
            looks[id] = new Look(id, Number(row!, "restype") == HeadKind, Number(row!, "camptype"), (string?)row!["icon"] ?? "", Number(row!, "isunlock") != 0);
        }
        foreach (int fraction in new[] { Fraction.CONFEDERATION_ID, Fraction.RESISTANCE_ID })
        {
            if (!HeadsOf(fraction).Any(head => head.IsFree))
                throw new ContentException(TableName, "", $"expected a head with \"isunlock\" for faction {fraction}");
        }
    }

    public IEnumerable<Look> Frames => looks.Values.Where(look => !look.IsHead);

    public IEnumerable<Look> Heads => looks.Values.Where(look => look.IsHead);

    public IEnumerable<Look> HeadsOf(int fraction) => Heads.Where(head => head.Fraction == fraction).OrderBy(look => look.Id);

    public Look? Find(int id) => looks.GetValueOrDefault(id);

    public static AvatarElement ElementOf(Look head) => new(head.Id, AvatarElement.TYPE_HEAD, head.Icon, 0, 0);

    /// <summary>Every commander of the faction has it.</summary>
    public static AvatarElement BackgroundOf(int fraction) => new(fraction, AvatarElement.TYPE_BACKGROUND, $"ava_back_f{fraction}_01", 0, 0);

    /// <param name="headId">One that his faction doesn't have stands for its first.</param>
    public Avatar AvatarOf(int fraction, int headId, int frameId = 0) => new()
    {
        Head = ElementOf(HeadsOf(fraction).FirstOrDefault(head => head.Id == headId) ?? HeadsOf(fraction).First(head => head.IsFree)),
        Background = BackgroundOf(fraction),
        HeadName = "",
        HeadFrameId = frameId,
    };

    private static int Number(JsonNode row, string name) => (int?)row[name] ?? 0;
}
