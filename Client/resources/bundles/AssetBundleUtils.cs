/*
 * Gives access to the manifests that decide which copy of a bundle is used, and holds the hash and
 * decryption applied to bundle bytes. The two built-in manifests are parsed from text assets on
 * first use and kept in static fields from then on. The remote manifest is set from outside and is
 * null until then; AssetBundleLoader reads it to choose between the built-in and the cached copy.
 */
using System.Security.Cryptography;
using System.Text;

namespace com.stonecrow.ember.assets;

/// <summary>The lists of the bundles that come with the program, and of those that a server offers in their place.</summary>
public static class AssetBundleUtils
{
    public const string AssetBundleManifestName = "AssetBundleManifest";
    public const string AssetBundlePathname = "assetBundles";
    public const string ManifestAssetBundleFilename = "manifest";
    /// <summary>
    /// Assets.Load is given names without an extension; the constants with one are built from
    /// these, so a rename is made in one place.
    /// </summary>
    public const string ResourcesManifestFilenameWithoutExt = "ResourcesManifest";
    public const string ResourcesManifestFilename = ResourcesManifestFilenameWithoutExt + ".xml";
    public const string ResourcesManifestHashFilenameWithoutExt = "ResourcesManifestHash";
    public const string ResourcesManifestHashFilename = ResourcesManifestHashFilenameWithoutExt + ".txt";
    /// <summary>
    /// The value is the name under which the asset is looked up, so its spelling must change
    /// together with the asset.
    /// </summary>
    public const string BuiltInResourcesManifestFilenameWithoutExt = "BuildInResourcesManifest";
    public const string BuiltInResourcesManifestFilename = BuiltInResourcesManifestFilenameWithoutExt + ".xml";
    public const string BuiltInResourcesManifestHashFilenameWithoutExt = "BuildInResourcesManifestHash";
    public const string BuiltInResourcesManifestHashFilename = BuiltInResourcesManifestHashFilenameWithoutExt + ".txt";

    private static ResourcesManifest? m_builtinManifest;
    private static ResourcesManifest? m_fullBuiltinManifest;

    public static ResourcesManifest? RemoteManifest { get; set; }

    public static bool IsExternalAssetsEnabled => ClientConfiguration.UsesExternalAssets;

    /// <summary>
    /// If the text is missing, LoadText throws before the assignment, so the field stays null and
    /// the next call tries again.
    /// </summary>
    public static ResourcesManifest LoadBuiltinResourcesManifest() => m_builtinManifest ??= XmlUtils.DeserializeFromString<ResourcesManifest>(
        LoadText(ResourcesManifestFilenameWithoutExt, "Built-in resources manifest"));

    public static ResourcesManifest LoadFullBuiltinResourcesManifest() => m_fullBuiltinManifest ??= XmlUtils.DeserializeFromString<ResourcesManifest>(
        LoadText(BuiltInResourcesManifestFilenameWithoutExt, "Full built-in resources manifest"));

    public static string LoadBuiltinManifestHash() => LoadText(BuiltInResourcesManifestHashFilenameWithoutExt, "Built-in manifest hash");

    public static string ComputeHashSha256(byte[] bytes) => Convert.ToHexStringLower(SHA256.HashData(bytes));

    /// <summary>Without a key in the settings bundles are plain.</summary>
    /// <exception cref="CryptographicException">The key doesn't fit.</exception>
    public static byte[] Decrypt(byte[] bundle)
    {
        if (ClientConfiguration.BundleKey == "")
            return bundle;
        using var cipher = Aes.Create();
        // AES takes keys of 16, 24 or 32 bytes, here one per ASCII character of the setting; other
        // lengths throw.
        cipher.Key = Encoding.ASCII.GetBytes(ClientConfiguration.BundleKey);
        // The initialisation vector must be 16 characters for the same reason. DecryptCbc expects
        // PKCS7 padding by default and strips it from the result.
        return cipher.DecryptCbc(bundle, Encoding.ASCII.GetBytes(ClientConfiguration.BundleIv));
    }

    private static string LoadText(string name, string description)
    {
        SCDebug.Debug("Load " + description + "...");
        var file = Assets.Load<TextAsset>(name);
        return file != null ? file.Text : throw new AssetBundleLoadException(description + " was not found");
    }
}

public class AssetBundleLoadException(string message, ClientEventPairList? parameters = null) : SCException(message, parameters);
