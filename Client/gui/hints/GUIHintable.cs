/*
 * Gives icons a hint on click. GUIHintableIcon holds the common path: OnClick asks GetHint and
 * passes a text that is not null to MainUI.Hint. The subclasses differ in how they pick that text,
 * be it from a template id, a replacement, or the armor, energy or highlight state that their
 * owner sets. The text is worked out at the click, so a changed state shows from the next click
 * on.
 */
namespace com.stonecrow.vyr.client.gui;

public enum ArmorType { Light, Medium, Heavy }

public enum ArmorDamageTypes { LightArmor, MediumArmor, HeavyArmor }

public enum EnergyTypes { Consumption, Production }

/// <summary>An icon of the main screen that explains itself when it is clicked. Within a list it can still be dragged.</summary>
public abstract class GUIHintableIcon : SceneComponent
{
    protected override void OnFirstUpdate()
    {
        // Looked up once, so an icon moved into a list after its first update does not get the
        // drag component.
        if (GetComponentInParent<UIScrollView>(true) != null)
            SceneObject.GetComponentOrAdd<UIDragScroll>();
    }

    /// <summary>None shows no hint.</summary>
    protected abstract string? GetHint();

    protected virtual void OnClick()
    {
        // Only null stops the hint; an empty string would still be passed on.
        if (GetHint() is { } text)
            MainUI.Hint(text);
    }
}

public class GUIHintable : GUIHintableIcon
{
    /// <summary>
    /// Values of m_hintStringId with special treatment: the first gets a number put into its text,
    /// the other two also report the click.
    /// </summary>
    private const int TextEntryCost = 1786, TextSkillPoints = 1804, TextSkillPointsLeft = 2223;
    private const int UsualEntryCost = 1000;

    [FromTemplate] private int m_hintStringId;
    private string? m_stringReplacer;

    /// <summary>A whole text that is shown in place of the template's.</summary>
    public void SetReplacer(string? text) => m_stringReplacer = text;

    /// <summary>
    /// The order of the cases matters. A disabled icon stays silent even with a replacer, and a
    /// replacer works even where the template's id is 0.
    /// </summary>
    protected override string? GetHint() =>
        !Enabled ? null
        : !string.IsNullOrEmpty(m_stringReplacer) ? m_stringReplacer
        : m_hintStringId == 0 ? null
        : m_hintStringId == TextEntryCost ? Texts.Format(TextEntryCost, ReadEntryCost())
        : Texts.Get(m_hintStringId);

    protected override void OnClick()
    {
        base.OnClick();
        // The "or" belongs to the pattern, so both ids are reported only when the icon is enabled
        // and has no replacer.
        if (Enabled && string.IsNullOrEmpty(m_stringReplacer) && m_hintStringId is TextSkillPoints or TextSkillPointsLeft)
            MainTracking.Report("panel_battle_info_event_id", "panel_skill_point_click");
    }

    private int ReadEntryCost()
    {
        // The name is looked up with its trailing space. A missing child or label gives 1000,
        // whereas a label that is no plain whole number, such as "1,500", gives 0.
        if (!Transform.Find("label_entry_cost_value ").IsAlive(out var child) || !child.GetComponent<UILabel>().IsAlive(out var label))
            return UsualEntryCost;
        return int.TryParse(label.Text, out int cost) ? cost : 0;
    }
}

public class GUIHintableArmor : GUIHintableIcon
{
    [FromTemplate] private int m_armorTypeId;
    [FromTemplate] private int m_lightId;
    [FromTemplate] private int m_mediumId;
    [FromTemplate] private int m_heavyId;
    private ArmorType m_currentArmorType;
    private string? m_comment;

    public void SetArmorType(ArmorType type) => m_currentArmorType = type;

    /// <summary>
    /// The number is not checked: 1 is Medium, and anything outside 0 to 2 leaves the kind out of
    /// the hint.
    /// </summary>
    public void SetArmorType(int type) => m_currentArmorType = (ArmorType)type;

    public void SetComment(string? comment) => m_comment = comment;

    public void SetArmorTypeId(int id) => m_armorTypeId = id;

    public void SetLightId(int id) => m_lightId = id;

    public void SetMediumId(int id) => m_mediumId = id;

    public void SetHeavyId(int id) => m_heavyId = id;

    /// <summary>
    /// Joins up to three parts: the general armor text, a space with the kind, and the comment on a
    /// line of its own. Without SetArmorType the kind is Light, the enum's zero value.
    /// </summary>
    protected override string? GetHint()
    {
        if (!Enabled)
            return null;
        string kind = m_currentArmorType switch
        {
            ArmorType.Light => " " + Texts.Get(m_lightId),
            ArmorType.Medium => " " + Texts.Get(m_mediumId),
            ArmorType.Heavy => " " + Texts.Get(m_heavyId),
            _ => "",
        };
        return Texts.Get(m_armorTypeId) + kind + (string.IsNullOrEmpty(m_comment) ? "" : "\n" + m_comment);
    }
}

public class GUIHintableArmorDamage : GUIHintableIcon
{
    [FromTemplate] private int m_lightId;
    [FromTemplate] private int m_mediumId;
    [FromTemplate] private int m_heavyId;
    [FromTemplate] private ArmorDamageTypes m_currentType;

    public void SetArmorType(ArmorDamageTypes type) => m_currentType = type;

    /// <summary>
    /// A value outside the enum gives null and so no hint. Enabled plays no part here, unlike in
    /// GUIHintableArmor.
    /// </summary>
    protected override string? GetHint() => m_currentType switch
    {
        ArmorDamageTypes.LightArmor => Texts.Get(m_lightId),
        ArmorDamageTypes.MediumArmor => Texts.Get(m_mediumId),
        ArmorDamageTypes.HeavyArmor => Texts.Get(m_heavyId),
        _ => null,
    };
}

public class GUIHintableEnergy : GUIHintableIcon
{
    [FromTemplate] private int m_consumptionId;
    [FromTemplate] private int m_producingId;
    /// <summary>
    /// The template gives the starting type, which SetEnergyType replaces.
    /// </summary>
    [FromTemplate] private EnergyTypes m_energyType;

    public void SetEnergyType(EnergyTypes type) => m_energyType = type;

    protected override string? GetHint() => m_energyType switch
    {
        EnergyTypes.Consumption => Texts.Get(m_consumptionId),
        EnergyTypes.Production => Texts.Get(m_producingId),
        _ => null,
    };
}

public class GUIHintableWeaponIcon : GUIHintableIcon
{
    [FromTemplate] private int m_hintStringId;
    private bool m_highlighted;

    /// <summary>
    /// One flag drives both the tween and the hint, so the icon explains itself only while
    /// highlighted. Before the first call it stays silent. The object must carry a Tween.
    /// </summary>
    public void Initiate(bool highlight)
    {
        m_highlighted = highlight;
        GetComponent<Tween>()!.Play(highlight);
    }

    protected override string? GetHint() => m_highlighted ? Texts.Get(m_hintStringId) : null;
}
