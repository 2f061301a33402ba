using System.Text.Json.Nodes;

// What the server says about features that aren't open. Some of it is kept, none of it is shown.
namespace com.stonecrow.vyr.scenes.main;

public static class FeedbackUtil
{
    public static bool IsRed => false;
}
