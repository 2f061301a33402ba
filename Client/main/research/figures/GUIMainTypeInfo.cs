/*
 * Holds what the pages for units and buildings have in common: name, description, basic figures,
 * weapons and scrolling. A derived page passes its own values to the Show methods and calls LayOut
 * at the end, since the layout goes by the filled content. The explained type itself isn't stored
 * here; that is left to the derived page.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>Explains one type by the figures that battles use, with all that the player has learned.</summary>
public abstract class GUIMainTypeInfo : SceneComponent
{
    private static readonly string[] armorIcons = ["ico_armor_1", "ico_armor_2", "ico_armor_3"];

    [FromTemplate] private UILabel m_labelName = null!, m_labelDescription = null!;
    [FromTemplate] private UILabel m_labelHealthValue = null!, m_labelArmorValue = null!, m_labelPriceValue = null!, m_labelTimeValue = null!;
    [FromTemplate] private UISprite m_spriteArmorType = null!;
    [FromTemplate] private GUIHintableArmor m_armorHintType = null!;
    [FromTemplate] private GUIMainWeaponInfo m_weaponInfo0 = null!, m_weaponInfo1 = null!;
    [FromTemplate] private UITable m_uiTable = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;

    protected void ShowText(int name, int description, string remark)
    {
        (m_labelName.Text, m_labelDescription.Text) = (Texts.Get(name), $"{Texts.OrNothing(description)} {remark}".Trim());
        m_armorHintType.SetComment(remark);
    }

    /// <summary>
    /// armorType is an index into armorIcons, so it must be 0 to 2. armor comes as text because a
    /// unit may have two values, such as 4/6.
    /// </summary>
    protected void ShowBasics(int life, string armor, int armorType, int price, int ticks)
    {
        (m_labelHealthValue.Text, m_labelArmorValue.Text, m_labelPriceValue.Text) = (Text(life), armor, Text(price));
        m_labelTimeValue.Text = GUIUtils.FormatLocalizedTime(GUIUtils.ConvertTicksToSeconds(ticks));
        m_spriteArmorType.SpriteName = armorIcons[armorType];
        m_armorHintType.SetArmorType(armorType);
    }

    protected void ShowWeapons(IEnumerable<WeaponType> weapons)
    {
        // The states of one unit may share a weapon, which then takes only one of the two places.
        // A place without a weapon gets null.
        var distinct = weapons.Distinct().ToList();
        m_weaponInfo0.Initiate(distinct.ElementAtOrDefault(0));
        m_weaponInfo1.Initiate(distinct.ElementAtOrDefault(1));
    }

    /// <summary>After all parts have been filled.</summary>
    protected void LayOut()
    {
        m_uiTable.Reposition();
        m_scrollView.ResetPosition();
    }

    protected static string Text(int value) => value.ToString(CultureInfo.InvariantCulture);
}
