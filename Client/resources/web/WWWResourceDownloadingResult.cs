namespace com.stonecrow.common.resources;

/// <summary>How a download ended. Those below zero may pass when it is tried again.</summary>
public enum WWWResourceDownloadingResult
{
    MinorError = -9,
    UploadInterrupted = -8,
    UploadIdle = -7,
    UploadingTimeout = -6,
    DownloadInterrupted = -5,
    DownloadIdle = -4,
    DownloadingTimeout = -3,
    ServerUnavailable = -2,
    ConnectionError = -1,
    Success = 0,
    ProtocolNotSupported = 1,
    WebPlayerPolicyFileWasNotFound = 2,
    ResourceNotFound = 3,
    DnsError = 4,
    ServerError = 5,
    Unauthorized = 6,
    CertificateError = 7,
    InvalidResourceType = 8,
    InternetProviderReplaceResource = 9,
    Failed = 20,
    NotDetermined = 21,
    Unknown = 100,
}

/// <summary>What the body of an answer has to be.</summary>
public enum WWWResourceType
{
    Unknown = 0,
    Binary = 1,
    NoHtmlText = 2,
    HtmlText = 3,
    Texture = 4,
}

[Flags]
public enum WWWResourceLoaderOptions
{
    None = 0,
    PrintHeader = 1,
    Default = PrintHeader,
    HtmlForbidden = 2,
}

/// <summary>Failures that are only worth a warning or, with <see cref="Warning"/>, a plain line.</summary>
[Flags]
public enum WWWResourceLoaderIgnoreErrors
{
    Disable = 0,
    ResourceNotFound = 1,
    DnsError = 2,
    Warning = 4,
    All = int.MaxValue,
}

public static class WWWResourceLoaderIgnoreErrorsUtils
{
    /// <summary>The flag that makes a result unimportant, if it has one.</summary>
    public static WWWResourceLoaderIgnoreErrors Convert(WWWResourceDownloadingResult result) => result switch
    {
        WWWResourceDownloadingResult.ResourceNotFound => WWWResourceLoaderIgnoreErrors.ResourceNotFound,
        WWWResourceDownloadingResult.DnsError => WWWResourceLoaderIgnoreErrors.DnsError,
        _ => WWWResourceLoaderIgnoreErrors.Disable,
    };
}
