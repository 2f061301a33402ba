namespace com.stonecrow.vyr.scenes.main;

/// <summary>The page where players tell the publisher what they think.</summary>
public static class FeedbackUtil
{
    /// <summary>It has no news of its own, so nothing ever marks its button.</summary>
    public static bool IsRed => false;
}
