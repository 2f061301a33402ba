namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A tester's tool that sends a typed command. Only scripts open it; the server decides what a command may do.</summary>
public sealed class GUIGMWindow : GUIPopupWindow<GUIGMWindow>
{
    private const int PushTitleText = 210000, PushText = 210001;

    [FromTemplate] private UITextField m_command = null!;
    [FromTemplate] private UITextField m_args = null!;

    public void Show() => Push(this);

    public void ClosePanel() => CloseActive();

    /// <summary>The parameters may hold anything, so they aren't logged.</summary>
    public void SendCommand()
    {
        var command = m_command.Value.Trim();
        SCDebug.Info(command == "" ? "Command Is Null" : "SendCommand command = " + command);
        if (command != "")
            Utils.SendCommonRequest(command, m_args.Value.Trim());
    }

    public void PushTest()
    {
        EngineLog.Write(LogKind.Info, "push test");
        TrialNotification.Schedule(PushTitleText, PushText);
    }

    /// <summary>What was typed stays for the next time.</summary>
    protected override void Fill(GUIGMWindow data)
    {
    }
}
