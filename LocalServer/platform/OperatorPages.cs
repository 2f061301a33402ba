using System.IO;

namespace LocalServer.Platform;

/// <summary>What the operator has to say: the terms from the content, and the notices of a file in the data folder.</summary>
internal static class OperatorPages
{
    public static void Register(Requests requests, string contentFolder, string dataFolder)
    {
        string notices = Path.Combine(dataFolder, "notices.json");
        requests.Page("/notice", _ => new HttpReply(File.Exists(notices) ? File.ReadAllText(notices) : "[]", "application/json"));
        foreach (string page in new[] { "agreement", "privacy", "children", "sharing" })
            requests.Page("/legal/" + page, _ => new HttpReply(File.ReadAllText(Path.Combine(contentFolder, "legal", page + ".txt"))));
    }
}
