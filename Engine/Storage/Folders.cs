namespace Engine;

public static class Folders
{
    public static string Content => EngineHost.Current.ContentFolder;
    public static string Data => throw new NotImplementedException();
    public static string Temporary => throw new NotImplementedException();
}
