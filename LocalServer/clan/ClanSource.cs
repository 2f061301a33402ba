/*
 * Reads the clans that the computer runs from a JSON list in the content's profile folder.
 */
using System.IO;
using System.Text.Json;
using com.stonecrow.vyr.content;

namespace LocalServer.Content;

/// <summary>A clan that the computer runs, as the content describes it.</summary>
internal sealed record ClanSource(int Id, string Name, int Fraction, int LeastRank, StoredEmblem Emblem, string Description)
{
    private const string FileName = "clans.json";

    public static List<ClanSource> ReadAll(string contentFolder)
    {
        try
        {
            return RecordFile.Parse(Path.Combine(contentFolder, "profile", FileName), FileName).Deserialize<List<ClanSource>>()!;
        }
        catch (JsonException e)
        {
            // Names the file and the JSON path of the bad value, or an empty path when the
            // exception has none.
            throw new ContentException(FileName, e.Path ?? "", e.Message);
        }
    }
}
