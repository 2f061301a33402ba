namespace com.stonecrow.vyr.services;

/// <summary>What is felt or heard when a message appears. A desktop doesn't vibrate.</summary>
public partial class FeedbackNotificator
{
    public virtual void Notify()
    {
    }
}

public static partial class FeedbackNotificatorHelper
{
    public static FeedbackNotificator VibroWarning { get; } = new();

    public static FeedbackNotificator VibroError { get; } = new();
}
