namespace com.stonecrow.vyr.scenes.battle.utils;

public static class BattleWindowUtils
{
    /// <summary>Before something else takes the screen.</summary>
    public static void CloseDialogs()
    {
        var screen = ClientBattleContext.Screen;
        var hud = screen.GUIBattleDispatcher.GUI2D;
        hud.ObjectivesPanel.Hide();
        hud.ChatWindow.Hide();
        hud.ChatCategoryWindow.Hide();
        hud.ChatButtonSendText.HideInputWindow();
        screen.HintWindow.Close();
    }
}
