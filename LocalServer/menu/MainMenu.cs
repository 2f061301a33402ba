using System.Text.Json.Nodes;

namespace LocalServer;

/// <summary>What every visit of the main screen asks for.</summary>
internal static class MainMenu
{
    public static void Register(Requests requests)
    {
    }
}
