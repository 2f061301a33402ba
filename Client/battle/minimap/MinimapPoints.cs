namespace com.stonecrow.vyr.scenes.battle.gui.minimap;

/// <summary>A flag on the minimap, in its owner's colour.</summary>
public sealed class GUIBattleMinimapFlag : SceneComponent
{
    [FromTemplate] private ClipPlayer m_animation = null!;
    [FromTemplate] private UISprite m_sprite = null!;
    [FromTemplate] private UISprite[] m_animationSprites = [];
    [FromTemplate] private Vector3 pointFlag = new(5, 13, 0), pointFlag1 = new(2, 3, 0);

    public void PlayAnimation() => m_animation.Play();

    public void Recolor(Color color)
    {
        m_sprite.Color = color;
        EmberUtils.RecoloredWidgets(m_animationSprites, color);
    }

    public void SetFlag(ClientFlagModelType model)
    {
        (m_sprite.SpriteName, m_sprite.Transform.LocalPosition) = model switch
        {
            ClientFlagModelType.Flag_3 => ("flag1", pointFlag1),
            ClientFlagModelType.Flag_4 => ("flag2", pointFlag1),
            _ => ("map_flag", pointFlag),
        };
        m_sprite.MakePixelPerfect();
    }
}

/// <summary>The pin of a chat message on the minimap.</summary>
public sealed class GUIBattleMinimapChatMarker : SceneComponent
{
    [FromTemplate] private UILabel m_labelChar = null!;
    [FromTemplate] private Transform m_labelCharAnchor = null!;
    [FromTemplate] private UIWidget[] m_recolorWidgets = [];

    /// <summary>The letter turns by the angle, so that it stays upright in a turned pin.</summary>
    public void Show(ClientBattleSide side, string markerText, float angle)
    {
        m_labelChar.Text = markerText;
        m_labelCharAnchor.Rotate(new(0, 0, angle));
        EmberUtils.RecoloredWidgets(m_recolorWidgets, side.Appearance.OtherMinimapColor);
    }
}
