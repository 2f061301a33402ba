namespace com.stonecrow.vyr.scenes.battle.gui.tutorial;

/// <summary>The names under which a tutorial finds an element of the interface while it is shown.</summary>
public class GUIBattleTutorialWidget : SceneComponent
{
    [FromTemplate(Optional = true)] private UIWidget? m_boundWidget;
    [FromTemplate(Optional = true, Name = "tutorialAnchor")] private SceneObject? m_anchor;

    private GUIBattleTutorialController? m_controller;
    private string? m_pattern;

    [field: FromTemplate] public string[] Names { get; set; } = [];

    /// <summary>Seconds to wait before darkening around it, for an element that is still moving.</summary>
    [field: FromTemplate] public float DarkeningDelay { get; private set; }

    /// <summary>What stays lit; the element's own widget unless the template names another.</summary>
    public UIWidget BoundWidget => m_boundWidget != null ? m_boundWidget : GetComponent<UIWidget>()!;

    /// <summary>Where an arrow is attached.</summary>
    public SceneObject Anchor => m_anchor != null ? m_anchor : SceneObject;

    /// <summary>For the cards of a list: puts the id of what is shown into the template's name, in place of {0}.</summary>
    public void NameAfter(int? id)
    {
        m_pattern ??= Names[0];
        Names = id == null ? [] : [string.Format(m_pattern, id)];
    }

    protected override void OnEnabled()
    {
        m_controller = ClientBattleContext.TutorialController;
        if (m_controller != null)
            m_controller.RegisterTutorialWidget(this);
    }

    protected override void OnDisabled()
    {
        if (m_controller != null)
            m_controller.UnregisterTutorialWidget(this);
    }
}
