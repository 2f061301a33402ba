/*
 * Shows a weapon or a mine as a row with a short part and details that unfold on a click. The base
 * class owns the labels, bars and folding, and the two subclasses turn a WeaponType or a MineType
 * into numbers and bar lengths and pass them to its Show methods. GUIMainUpgradeHelperFunctions
 * supplies the bar lengths, which Show keeps between 0 and 1. The row must stand inside a UITable,
 * because unfolding changes its height and the table has to be laid out again.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>A weapon or a mine: its best damage and one more figure, and all others when it is unfolded by a click.</summary>
public abstract class GUIMainArmsInfo : SceneComponent
{
    /// <summary>
    /// The first of three texts in a row: ShowBest adds 0, 1 or 2 for light, medium or heavy, so
    /// 629 to 631 are used.
    /// </summary>
    private const int LightArmorText = 629;

    /// <summary>
    /// In the order light, medium, heavy; the same index picks the text and the ArmorDamageTypes
    /// value, so all three must keep that order.
    /// </summary>
    private static readonly string[] armorIcons = ["ico_armor_1", "ico_armor_2", "ico_armor_3"];

    [FromTemplate] private UILabel m_labelName = null!, m_labelArmorMax = null!, m_labelArmorMaxText = null!, m_labelDistanceSimple = null!;
    [FromTemplate] private UIProgressBar m_sliderArmorMax = null!, m_sliderDistanceSimple = null!;
    [FromTemplate] private UILabel m_labelArmor1 = null!, m_labelArmor2 = null!, m_labelArmor3 = null!, m_labelDistanceAdvanced = null!;
    [FromTemplate] private UIProgressBar m_sliderArmor1 = null!, m_sliderArmor2 = null!, m_sliderArmor3 = null!, m_sliderDistanceAdvanced = null!;
    [FromTemplate] private UILabel m_labelFireRate = null!, m_labelExplosionRadius = null!;
    [FromTemplate] private UIProgressBar m_sliderFireRate = null!, m_sliderExplosionRadius = null!;
    [FromTemplate] private UISprite m_spriteIcon = null!, m_spBtncheck = null!;
    [FromTemplate] private GUIHintableArmorDamage m_armorDamageHint = null!;
    [FromTemplate] private SceneObject details = null!;
    [FromTemplate] private Tween m_expandAnimation = null!;

    private bool m_expanded;

    /// <summary>The list in which it stands among other rows.</summary>
    private UITable ContainerTable => GetComponentInParent<UITable>()!;

    protected void ShowName(int name, string icon) => (m_labelName.Text, m_spriteIcon.SpriteName) = (Texts.Get(name), icon);

    /// <param name="light">The damage against light armour; the best of the three leads.</param>
    protected void ShowBest(int best, float bar, int light, int medium)
    {
        // The kind is found by comparing, so best must equal one of the three damages on the same
        // scale; whatever matches neither light nor medium counts as heavy. With best 50, light 30
        // and medium 50 it is 1, which gives text 630 and "ico_armor_2". In a tie the lighter
        // armour wins.
        var kind = light == best ? 0 : medium == best ? 1 : 2;
        Show(m_labelArmorMax, m_sliderArmorMax, best, bar);
        m_labelArmorMaxText.Text = Texts.Get(LightArmorText + kind);
        m_armorDamageHint.SetArmorType((ArmorDamageTypes)kind);
        m_armorDamageHint.GetComponent<UISprite>()!.SpriteName = armorIcons[kind];
    }

    protected void ShowDamage((int Value, float Bar) light, (int Value, float Bar) medium, (int Value, float Bar) heavy)
    {
        Show(m_labelArmor1, m_sliderArmor1, light.Value, light.Bar);
        Show(m_labelArmor2, m_sliderArmor2, medium.Value, medium.Bar);
        Show(m_labelArmor3, m_sliderArmor3, heavy.Value, heavy.Bar);
    }

    /// <summary>The range of a weapon, the cost of a mine.</summary>
    protected void ShowDistance(float value, float bar)
    {
        // The same figure stands in the short part and in the details, so both are set together.
        Show(m_labelDistanceSimple, m_sliderDistanceSimple, value, bar);
        Show(m_labelDistanceAdvanced, m_sliderDistanceAdvanced, value, bar);
    }

    /// <summary>How often a weapon fires, how long a mine takes.</summary>
    protected void ShowFireRate(float value, float bar) => Show(m_labelFireRate, m_sliderFireRate, value, bar);

    /// <summary>
    /// Sets the bar to 0 as well, or it would keep the length from the arms shown before.
    /// </summary>
    protected void ShowNoFireRate() => (m_labelFireRate.Text, m_sliderFireRate.Value) = ("-", 0);

    /// <summary>
    /// A radius of 250 reads "2.5"; the divisor is a float, since whole numbers would cut that to
    /// 2.
    /// </summary>
    protected void ShowExplosion(int radius, float bar) => Show(m_labelExplosionRadius, m_sliderExplosionRadius, radius / 100f, bar);

    /// <summary>
    /// At most two decimals and always a point, whatever the player's culture: 3 reads "3" and
    /// 2.456 reads "2.46". Only the bar is limited to 0 to 1; the number is shown as it is.
    /// </summary>
    protected static void Show(UILabel label, UIProgressBar slider, float value, float bar, string unit = "") =>
        (label.Text, slider.Value) = (value.ToString("0.##", CultureInfo.InvariantCulture) + unit, Math.Clamp(bar, 0, 1));

    /// <summary>
    /// Has to agree with m_expanded, which begins as false, or the first click would leave the
    /// details as they are.
    /// </summary>
    protected override void OnCreated() => details.SetActive(false);

    /// <summary>
    /// Called only when the row unfolds, after the table is laid out and the scrolling has been
    /// started.
    /// </summary>
    protected virtual void OnExpanded()
    {
    }

    private void OnClick()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntInfoWeapon);
        m_expanded = !m_expanded;
        details.SetActive(m_expanded);
        m_expandAnimation.ResetToBeginning();
        m_expandAnimation.Play();
        m_spBtncheck.Flip = m_expanded ? SpriteFlip.Vertical : SpriteFlip.None;
        // The details must be switched before this, so that the table reckons with the row's new
        // height.
        ContainerTable.Reposition();
        if (!m_expanded)
            return;
        // Only unfolding scrolls, and only after the new layout, since the row's place is settled
        // by then.
        GUIMainWindowHelper.ScrollToItemSmooth(ContainerTable.SceneObject, SceneObject);
        OnExpanded();
    }
}

/// <summary>
/// Weapon damages are shown for all shots together, that is, multiplied by the shot count.
/// </summary>
public sealed class GUIMainWeaponInfo : GUIMainArmsInfo
{
    [FromTemplate] private UILabel m_labelStaticAccuracy = null!, m_labelDynamicAccuracy = null!;
    [FromTemplate] private UIProgressBar m_sliderStaticAccuracy = null!, m_sliderDynamicAccuracy = null!;

    /// <summary>What it can aim at.</summary>
    [FromTemplate]
    private GUIHintableWeaponIcon m_tweenTank = null!, m_tweenHelicopter = null!, m_tweenShip = null!, m_tweenFighter = null!,
        m_tweenBomber = null!, m_tweenSubmarine = null!;

    private int m_weaponId;

    /// <param name="weapon">Null hides the line.</param>
    public void Initiate(WeaponType? weapon)
    {
        SceneObject.SetActive(weapon != null);
        if (weapon == null)
            return;
        // Kept only for the event that OnExpanded reports.
        m_weaponId = weapon.Id;
        ShowName(weapon.Name, weapon.Icon);
        FillSimpleInfo(weapon);
        FillAdvancedInfo(weapon);
        SetAimingIcons(weapon.Aiming);
    }

    protected override void OnExpanded()
    {
        // The event is reported only if the talent window exists, is active and has a talent
        // chosen; in any other place unfolding reports nothing.
        if (MainUI.Screen.GUIDispatcher.TelentWindow.IsAlive(out var talents) && talents.IsActive && talents.CurrentTalResMeta is { } talent)
            GUIMainTalentWindow.Track(talent.unitType == TalentUnitType.FIGHT_UNIT ? "open_unit_weapon_explain" : "open_building_weapon_info", talent.id,
                new() { ["weaponid"] = m_weaponId });
    }

    private void FillSimpleInfo(WeaponType weapon)
    {
        // Light and medium go in multiplied by the shot count: 20 with 3 shots is passed as 60.
        // ShowBest compares them with the best value, so they have to be on the same scale as it.
        ShowBest(GUIMainUpgradeHelperFunctions.WeaponDamageMaxValue(weapon), GUIMainUpgradeHelperFunctions.WeaponDamageMax(weapon),
            weapon.DamageLight * weapon.ShotCount, weapon.DamageMedium * weapon.ShotCount);
        ShowDistance(GUIMainUpgradeHelperFunctions.WeaponDistanceCells(weapon), GUIMainUpgradeHelperFunctions.WeaponDistance(weapon));
    }

    private void FillAdvancedInfo(WeaponType weapon)
    {
        // The number is the damage of all shots, while the bar is worked out from the weapon and
        // the damage of a single one.
        ShowDamage(DamageOf(weapon.DamageLight), DamageOf(weapon.DamageMedium), DamageOf(weapon.DamageHeavy));
        // Its missiles are made one by one, and that takes far longer than a shot.
        if (weapon.Type == WeaponType.SHELL_TYPE_NUCLEAR_MISSILE)
            ShowNoFireRate();
        else
            ShowFireRate(GUIMainUpgradeHelperFunctions.WeaponShotsPerMin(weapon), GUIMainUpgradeHelperFunctions.WeaponFireRate(weapon));
        ShowExplosion(weapon.ExplosionRadius, GUIMainUpgradeHelperFunctions.Explosion(weapon.ExplosionRadius));
        ShowAccuracy(m_labelStaticAccuracy, m_sliderStaticAccuracy, GUIMainUpgradeHelperFunctions.WeaponStaticAccuracy(weapon));
        ShowAccuracy(m_labelDynamicAccuracy, m_sliderDynamicAccuracy, GUIMainUpgradeHelperFunctions.WeaponDynamicAccuracy(weapon));

        (int Value, float Bar) DamageOf(int damage) => (damage * weapon.ShotCount, GUIMainUpgradeHelperFunctions.WeaponDamage(weapon, damage));
    }

    /// <summary>
    /// The part is a fraction: 0.8567 is written as "85.7%", while the bar takes the unrounded
    /// value.
    /// </summary>
    private static void ShowAccuracy(UILabel label, UIProgressBar slider, float part) => Show(label, slider, MathF.Round(part * 100, 1), part, "%");

    /// <summary>
    /// Each kind of target is one bit, so several can be lit at once: 5 is 1 + 4 and lights tank
    /// and ship.
    /// </summary>
    private void SetAimingIcons(int aiming)
    {
        m_tweenTank.Initiate((aiming & 1) != 0);
        m_tweenHelicopter.Initiate((aiming & 2) != 0);
        m_tweenShip.Initiate((aiming & 4) != 0);
        m_tweenFighter.Initiate((aiming & 8) != 0);
        m_tweenBomber.Initiate((aiming & 16) != 0);
        m_tweenSubmarine.Initiate((aiming & 32) != 0);
    }
}

/// <summary>
/// Uses the same row as a weapon, but the place of the range holds the price, and that of the fire
/// rate holds the setting time.
/// </summary>
public sealed class GUIMainMinesInfo : GUIMainArmsInfo
{
    [FromTemplate] private UILabel m_labelEffect = null!;

    /// <summary>What sets it off.</summary>
    [FromTemplate] private GUIHintableWeaponIcon m_tweenInfantry = null!, m_tweenTank = null!, m_tweenShip = null!, m_tweenSubmarine = null!;

    /// <param name="mine">Null hides the line.</param>
    public void Initiate(MineType? mine)
    {
        SceneObject.SetActive(mine != null);
        if (mine == null)
            return;
        ShowName(mine.Name, mine.Icon);
        m_labelEffect.Text = Texts.OrNothing(mine.Description);
        // The bar for the best damage comes from the same function as the three bars in the
        // details, so their lengths can be compared.
        var best = GUIMainUpgradeHelperFunctions.MineDamageMaxValue(mine);
        ShowBest(best, GUIMainUpgradeHelperFunctions.WeaponDamage(best), mine.DamageLight, mine.DamageMedium);
        ShowDistance(mine.Price, GUIMainUpgradeHelperFunctions.MinePrice(mine));
        ShowDamage(DamageOf(mine.DamageLight), DamageOf(mine.DamageMedium), DamageOf(mine.DamageHeavy));
        // A set time of 25 is shown as 2.5.
        ShowFireRate(mine.SetTime / 10f, GUIMainUpgradeHelperFunctions.MineSetTime(mine));
        ShowExplosion(mine.ExplosionRadius, GUIMainUpgradeHelperFunctions.Explosion(mine.ExplosionRadius));
        SetAimingIcons(mine);
    }

    private static (int Value, float Bar) DamageOf(int damage) => (damage, GUIMainUpgradeHelperFunctions.WeaponDamage(damage));

    private void SetAimingIcons(MineType mine)
    {
        // The category decides before the detonation flags do: a mine of the ship category lights
        // ship and submarine whatever its flags say, and any other lights infantry and tank by
        // their own flags and never the two at sea.
        var isAtSea = mine.Category == UnitType.UNIT_CATEGORY_SHIP;
        m_tweenInfantry.Initiate(!isAtSea && (mine.Detonate & MineType.DETONATION_INFANTRY) != 0);
        m_tweenTank.Initiate(!isAtSea && (mine.Detonate & MineType.DETONATION_VEHICLE) != 0);
        m_tweenShip.Initiate(isAtSea);
        m_tweenSubmarine.Initiate(isAtSea);
    }
}
