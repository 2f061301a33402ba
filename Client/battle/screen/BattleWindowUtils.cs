namespace com.stonecrow.vyr.scenes.battle.utils;

public static class BattleWindowUtils
{
    /// <summary>Before something else takes the screen.</summary>
    public static void CloseDialogs()
    {
        ClientBattleContext.Screen.GUIBattleDispatcher.GUI2D.ObjectivesPanel.Hide();
        CloseChat();
    }

    /// <summary>Also closes the hint, but not the menu: it lies above all that is said in a battle.</summary>
    public static void CloseChat()
    {
        var screen = ClientBattleContext.Screen;
        var hud = screen.GUIBattleDispatcher.GUI2D;
        hud.ChatWindow.Hide();
        hud.ChatCategoryWindow.Hide();
        hud.ChatButtonSendText.HideInputWindow();
        screen.HintWindow.Close();
    }
}
