namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A tab that lights up while its page has something to claim.</summary>
/// <param name="changes">What announces a new state.</param>
public abstract class GUIRewardTab(GUIWindowType windowType, string trackedAs, params EventID[] changes) : GUIMainWindowTab(windowType)
{
    protected abstract bool IsRed { get; }

    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        Array.ForEach(changes, change => EventManager.AddListener(change, RealSetRed));
        RealSetRed(null);
    }

    protected override void OnDisabled() => Array.ForEach(changes, change => EventManager.SafeRemoveListener(change, RealSetRed));

    protected override void OnActivated()
    {
        base.OnActivated();
        MainTracking.Menu(trackedAs, IsRed ? MainTracking.Yes : MainTracking.No);
    }

    protected virtual void RealSetRed(Dictionary<string, object?>? args) => SetRedPoint(IsRed);
}
