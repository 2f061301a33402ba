using System.IO;
using LocalServer.Logon;

namespace LocalServer.Platform;

/// <summary>What the operator has to say: the terms from the content, and the notices, the hot fix and newer bundles of files in the data folder.</summary>
internal static class OperatorPages
{
    public const string BundlesFolder = "bundles";

    public static void Register(Requests requests, string contentFolder, string dataFolder)
    {
        var notices = new OperatorFile<string>(Path.Combine(dataFolder, "notices.json"), "[]", text => JsonNode.Parse(text)!.ToJsonString());
        requests.Page("/notice", _ => new HttpReply(notices.Content, "application/json"));
        var hotFix = new OperatorFile<string>(Path.Combine(dataFolder, "hotfix.lua"), "", text => text);
        foreach (string folder in LogonPages.Folders)
            requests.Page(folder + "hotfix.lua", _ => new HttpReply(hotFix.Content));
        foreach (string system in new[] { "linux", "windows", "osx" })
            requests.Page($"/{BundlesFolder}/5_{system}/", request => ReadFile(Path.Combine(dataFolder, BundlesFolder), request.Url.Segments[^1]));
        // The title screen, the settings and the chat know each page by another address.
        (string Page, string Alias)[] legal =
        [
            ("agreement", "/contract.shtml"), ("privacy", "/rule/preview/95328940-9f7a-4298-94f7-d937898abb97"),
            ("children", "/privacy_guide_children.shtml"), ("sharing", "/rule/preview/6b4d4ff6-ebfe-428e-85e2-8063311ece47"),
            ("questions", "/faq.php"),
        ];
        foreach (var (page, path) in legal.SelectMany(text => new[] { (text.Page, "/legal/" + text.Page), text }))
            requests.Page(path, _ => new HttpReply(File.ReadAllText(Path.Combine(contentFolder, "legal", page + ".txt"))));
    }

    /// <summary>The name is looked up among the folder's files, so it can't lead out of it.</summary>
    private static HttpReply ReadFile(string folder, string name) =>
        Directory.Exists(folder) && Array.Find(Directory.GetFiles(folder), file => Path.GetFileName(file) == name) is { } found
            ? HttpReply.File(File.ReadAllBytes(found))
            : HttpReply.NotFound;
}
