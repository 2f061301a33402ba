/*
 * Two commands read and set the signature in a profile; anybody's can be read, but players set
 * just their own.
 */
using LocalServer.Platform;

namespace LocalServer.Profiles;

/// <summary>The line that players write below their names.</summary>
internal static class Signatures
{
    private const int Longest = 60;

    public static void Register(World world, Requests requests)
    {
        requests.Command("GET_SELF_SIGN", (_, asked) =>
        {
            int id = asked.Number("profileId");
            return new JsonObject { ["profileId"] = id, ["selfSign"] = world.FindProfile(id)?.Signature ?? "" };
        });
        requests.Command("SET_SELF_SIGN", (player, sent) =>
        {
            // Control characters go before the cut, so they don't use up the length; trimming
            // comes after it and also removes a blank left at the end.
            string text = string.Concat(sent.Text("content").Where(letter => !char.IsControl(letter)).Take(Longest)).Trim();
            player.Profile.Signature = TextChecks.Mask(text);
            return new JsonObject();
        });
    }
}
