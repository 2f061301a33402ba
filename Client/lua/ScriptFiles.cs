using System.Security.Cryptography;

namespace com.stonecrow.vyr.lua;

/// <summary>Gives the texts of modules, and only those that the client was built with: the build writes their digests into it.</summary>
internal static class ScriptFiles
{
    public const string Suffix = ".lua.txt";

    private const string ContentFolder = "scripts/";

    private static readonly HashSet<string> digests = ReadDigests();

    /// <summary>Null when the module is missing or was changed.</summary>
    public static (string Path, string Text)? Load(string moduleName, AssetBundle? bundle)
    {
        var file = moduleName.Replace('.', '/') + Suffix;
        var path = LuaManager.LuaScriptsFolder + "/" + file;
        var asset = bundle == null ? null : bundle.Load<TextAsset>(path);
        if (asset == null)
            asset = Assets.Load<TextAsset>(ContentFolder + file);
        if (asset != null && digests.Contains(file + " " + Convert.ToHexString(SHA256.HashData(asset.Bytes))))
            return (file, asset.Text);
        SCDebug.Error("Load Lua script Error : " + path + (asset == null ? "" : " (it is not the script that this client was built with)"));
        return null;
    }

    private static HashSet<string> ReadDigests()
    {
        using var reader = new StreamReader(typeof(ScriptFiles).Assembly.GetManifestResourceStream("ScriptDigests")!);
        return [.. reader.ReadToEnd().Replace('\\', '/').Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries)];
    }
}
