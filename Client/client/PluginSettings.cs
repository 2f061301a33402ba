namespace com.stonecrow.vyr.services;

public class PluginSettings
{
    /// <summary>The plug-ins that the server doesn't want to be used.</summary>
    public HashSet<string> ExcludedPlugins { get; } = [];
}
