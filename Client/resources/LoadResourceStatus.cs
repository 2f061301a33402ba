namespace com.stonecrow.common.resources;

/// <summary>How the load of a resource ended.</summary>
public enum LoadResourceStatus
{
    None = 0,
    Success = 1,
    BadResourceInfo = 2,
    BadServerResourceAnswer = 3,
    CacheResourceNotFound = 4,
    CacheResourceSaveDiskFull = 5,
    WebResourceServerConnectionError = 6,
    WebResourceServerUnavailable = 7,
    WebResourceNotFound = 8,
    WebResourceDownloadTimeout = 9,
    WebResourceDownloadIdle = 10,
    WebResourceDownloadInterrupted = 11,
    InternetProviderReplaceWebResource = 12,
    AnswerReceiveTimeout = 13,
    UnzipException = 14,
    DeserializationException = 15,
    Failed = 16,
}

public enum LoadResourceSource
{
    Unknown = 0,

    /// <summary>A web repository or the game server.</summary>
    Web = 1,
    Cache = 2,
    BuiltIn = 3,
}

/// <summary>What a resource was loaded for; only reports tell it.</summary>
public enum ResourceCategory
{
    GsXml = 0,
    BattleBaseDictionary = 1,
    SharedBaseDictionary = 2,
    BaseDictionary = 3,
    LocalizationDictionary = 4,
    ResourceManifest = 5,
    AssetBundle = 6,
    Replay = 7,
    Texture = 8,
    Promo = 9,
    AvatarTexture = 10,
    RewardTexture = 11,
}
