/*
 * Builds the paths under which the client keeps its files, and reports to the server how a
 * download ended. Both path methods start from the data folder, joined with the configured client
 * prefix if there is one.
 */
namespace com.stonecrow.common.resources;

public static class ResourceHelper
{
    public const string CachedResourcesPath = "Resources/";

    /// <summary>Where older versions kept their cache.</summary>
    public const string DataCachedResourcesPath = "Resources/data/";

    /// <summary>The folder in which the client keeps its files.</summary>
    public static string GetPersistentDataPath()
    {
        var folder = FileUtils.CorrectPathDelimiter(Folders.Data);
        var prefix = ClientConfiguration.Instance.ClientPrefix;
        // An empty prefix adds no folder; otherwise clients with different prefixes keep their
        // files apart.
        return prefix == "" ? folder : FileUtils.CombinePaths(folder, prefix);
    }

    public static string GetPersistentDataPath(string pathname) => FileUtils.CombinePaths(GetPersistentDataPath(), pathname);

    /// <summary>Tells the server how a download went.</summary>
    public static void SendEventResourceDownloading(
        Network? network, ResourceInfo? resource, string url, string shortUrl, string repository, ResourceCategory category, AbstractWWWResourceLoader loader)
    {
        // Nine pairs at most: four here, two for the resource, then size, result and error.
        var parameters = new ClientEventPairList(9)
        {
            { CEParamNameS.Url, url },
            { CEParamNameS.UrlShort, shortUrl },
            { CEParamNameS.Repository, repository },
            { CEParamNameS.ResourceCategory, category },
        };
        // A download without a resource is reported too, only without the zip flag and the
        // checksum.
        if (resource != null)
        {
            parameters.Add(CEParamNameB.IsZipped, resource.Zipped);
            parameters.Add(CEParamNameS.Crc, resource.Crc);
        }
        parameters.Add(CEParamNameI.Size, loader.Size);
        parameters.Add(CEParamNameS.Result, loader.Result);
        // A missing Error pair means that the loader gave no error text.
        if (!string.IsNullOrEmpty(loader.Error))
            parameters.Add(CEParamNameS.Error, loader.Error);
        SendEventHelper.SendEvent(network, ClientEventName.ResourceDownloading, parameters);
    }
}
