namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A popup of the main screen that hides the arrows of the scenarios for as long as it is on top.</summary>
public abstract class GUIMainPopup<TData> : GUIPopupWindow<TData>
    where TData : class
{
    protected override void OnEnabled()
    {
        if (m_activeWindowHandle != null && ClientMainContext.TutorialController != null)
            ClientMainContext.TutorialController.TurnOff();
    }

    public override void OnWindowDeactivate(IGUIManagedWindowHandle windowHandle)
    {
        base.OnWindowDeactivate(windowHandle);
        if (ClientMainContext.TutorialController != null)
            ClientMainContext.TutorialController.TurnOn();
    }
}
