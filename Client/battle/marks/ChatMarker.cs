namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

/// <summary>An effect on the battlefield that answers a tap.</summary>
public interface IClickableAction
{
    void OnClick();
}

/// <summary>The lettered pin of a chat message in its sender's colour; a tap shows the message.</summary>
public sealed class ChatMarker : AbstractLabelledMarker, IClickableAction
{
    [FromTemplate] private UIWidget[] m_recolorWidgets = [];

    private string? m_message;

    public static ChatMarker CreateAction(Point2i cell) => GroundActions.Create<ChatMarker>(GroundActions.Prefabs.ChatMarker, CenterOf(cell));

    public override void Destroy() => m_message = null;

    public void SetPosition(Point2i cell) => Transform.Position = CenterOf(cell);

    /// <summary>The player's own, before its message has come back.</summary>
    public void Show(ClientBattleSide side)
    {
        (m_message, Label.Text) = (null, "");
        Appear(side);
    }

    public void Show(ClientBattleSide side, string markerText, string? message)
    {
        (m_message, Label.Text) = (message, markerText);
        if (!IsShowed)
            Appear(side);
    }

    public void OnClick()
    {
        if (!string.IsNullOrEmpty(m_message))
            ClientBattleContext.Screen.GUIHint.Show(m_message);
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntHint);
    }

    private static Vector3 CenterOf(Point2i cell)
    {
        cell = ClientBattleContext.Map.EnsureCellWithinMap(cell);
        return ClientBattleContext.Map.CenterCellWorldPoints[cell.y, cell.x];
    }

    private void Appear(ClientBattleSide side)
    {
        Label.Color = side.Appearance.LightColor;
        EmberUtils.RecoloredWidgets(m_recolorWidgets, side.Appearance.FieldActionsColor);
        PlayAnimation();
    }
}
