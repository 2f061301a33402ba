namespace com.stonecrow.vyr.client.gui;

/// <summary>Shows one text by its number, also after the language has changed. Without a label named it takes that of its object.</summary>
public class GUILocalizeLabel : SceneComponent, ILocalizable
{
    [FromTemplate(Optional = true)] private UILabel? m_label;
    [FromTemplate] private int m_stringId;

    public void OnLocalizationChange() => (m_label != null ? m_label : GetComponent<UILabel>()!).Text = Texts.Get(m_stringId);

    protected override void OnFirstUpdate() => OnLocalizationChange();
}

/// <summary>An empty label whose side and colour tell the kind of build.</summary>
public class GUIDevelopmentLabel : SceneComponent
{
    [FromTemplate] private UILabel m_developmentLabelValue = null!;

    protected override void OnCreated()
    {
        m_developmentLabelValue.Alignment = ApplicationUtils.IsProduction ? TextAlignment.Right : TextAlignment.Left;
        m_developmentLabelValue.Color = ApplicationUtils.IsSandbox ? new Color(0, 1, 1) : ApplicationUtils.IsProduction ? Color.White : new Color(1, 1, 0);
        m_developmentLabelValue.Text = "";
    }
}
