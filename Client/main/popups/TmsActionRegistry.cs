namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>What the buttons of the server's windows may do here. The server chooses among these; it can't name anything else.</summary>
public static class TmsActionRegistry
{
    /// <summary>Each argument is a text or a list of texts.</summary>
    private static readonly Dictionary<string, Action<object[]>> actions = new()
    {
        ["OpenPage"] = arguments => GUIMainWindowHelper.OpenPage((GUIWindowType)int.Parse((string)arguments[0])),
        ["SelectMainMenu"] = arguments => GUIMainWindowHelper.SelectMainMenu(arguments[0] as string[] ?? ((string)arguments[0]).Split(';')),
        ["OpenUrl"] = arguments => DeviceInfo.OpenUrl((string)arguments[0]),
    };

    /// <summary>A failure is logged, and stops nothing else.</summary>
    public static void Run(TMSButtonAction action)
    {
        try
        {
            actions[action.Method.Trim()]([.. (action.Arguments ?? []).Select(argument => argument switch
            {
                TMSMethodPrimitiveArgument text => (object)text.Value,
                TMSMethodListArgument list => list.Values,
                _ => throw new ArgumentException("An argument is missing."),
            })]);
        }
        catch (Exception e)
        {
            SCDebug.Exception($"TmsActionRegistry::A button's action can't be done (action={action.Method})", e);
        }
    }
}
