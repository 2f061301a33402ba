using System.IO;
using System.Text.Json;
using com.stonecrow.vyr.content;

namespace LocalServer;

/// <summary>Whoever reaches a rank that opens something reads in a mail what it is and where it stands.</summary>
internal sealed class RankMails(World world, Mails mails)
{
    private const string FileName = "openings.json";

    public void Register()
    {
        var openings = RecordFile.Parse(Path.Combine(world.Content.Folder, "profile", FileName), FileName).Deserialize<Dictionary<int, Opening>>()!;
        world.Deeds.Noted += (profile, deed, _) =>
        {
            if (deed == "ranks" && openings.TryGetValue(world.Content.Profile.RankOf(profile).Id, out var opening))
                mails.Send(profile, Reason.NEXT_RANK, opening.Title, opening.Text);
        };
    }

    private sealed record Opening(string Title, string Text);
}
