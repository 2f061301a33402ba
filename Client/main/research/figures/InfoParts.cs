/*
 * Shows weapons and mines as rows that unfold into a list of captioned figures, some with a bar.
 * Both Initiate methods of GUIMainArmsInfo work alike: Show fills the folded line, then Fill hands
 * each Figure to an InfoFigure cell. Captions are given as text numbers, and the bar parts come
 * from GUIMainUpgradeHelperFunctions. OnCreated must run before Initiate, since it creates the
 * cell list.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <param name="TextId">What it is.</param>
/// <param name="Part">Of a full bar; null for a figure without one.</param>
public readonly record struct Figure(int TextId, string Value, float? Part = null)
{
    public Figure(int textId, int value, float? part = null)
        : this(textId, value.ToString(CultureInfo.InvariantCulture), part)
    {
    }
}

public sealed class InfoFigure : SceneComponent
{
    [FromTemplate] private UILabel caption = null!, value = null!;
    [FromTemplate(Optional = true)] private UIProgressBar? bar;

    public void Show(Figure figure)
    {
        (caption.Text, value.Text) = (Texts.Get(figure.TextId), figure.Value);
        if (bar == null)
            return;
        // A figure without a Part hides the bar. Parts outside 0 to 1 are cut, so 1.3 gives a full
        // bar.
        bar.SetActive(figure.Part != null);
        bar.Value = Math.Clamp(figure.Part ?? 0, 0, 1);
    }
}

/// <summary>A weapon or a mine in one line. A click unfolds all its figures.</summary>
public sealed class GUIMainArmsInfo : SceneComponent
{
    /// <summary>
    /// DamageText is the first of three texts in a row: adding the position of the damage gives 629
    /// for light, 630 for medium and 631 for heavy.
    /// </summary>
    private const int DamageText = 629, RangeText = 632, CostText = 625, RateText = 633, AccuracyText = 634, BlastText = 636, LayingText = 637,
        WalkingText = 42080;

    [FromTemplate] private UILabel m_labelName = null!, best = null!, reach = null!;
    [FromTemplate] private UISprite m_spriteIcon = null!, m_spBtncheck = null!, armor = null!;
    [FromTemplate] private SceneObject details = null!, line = null!;

    /// <summary>That of the arms, and then that around it.</summary>
    [FromTemplate] private UITable[] m_tables = null!;

    // What a weapon can aim at, in the order of the icons: bombers, fighters, helicopters, ground, ships, submarines.
    private static readonly int[] aims = [16, 8, 2, 1, 4, 32];

    /// <summary>
    /// One icon for each entry of aims, in the same order, so at least six are needed.
    /// </summary>
    [FromTemplate] private UISprite[] m_targets = null!;

    private CellList<InfoFigure> m_lines = null!;

    public void Initiate(WeaponType weapon)
    {
        var (light, medium, heavy) = (weapon.DamageLight, weapon.DamageMedium, weapon.DamageHeavy);
        Show(weapon.Name, weapon.Icon, GUIMainUpgradeHelperFunctions.WeaponDamageMaxValue(weapon), light, medium, heavy);
        var cells = GUIMainUpgradeHelperFunctions.WeaponDistanceCells(weapon).ToString(CultureInfo.InvariantCulture);
        reach.Text = FixedTexts.Format("{0}格", cells);
        // Aiming is a set of bits. With 9, which is 8 + 1, the second and fourth icons become
        // b_company_ic02 and b_company_ic04, while the names of the others begin with a.
        for (var i = 0; i < aims.Length; i++)
            m_targets[i].SpriteName = $"{((weapon.Aiming & aims[i]) != 0 ? 'b' : 'a')}_company_ic0{i + 1}";
        // The damage figures count all shots, so 40 with a ShotCount of 3 reads 120, while the
        // helper for the bar gets the single damage. The accuracy in walking differs only in value
        // and caption, and is left out when WalkingShot is 0.
        Fill(
        [
            .. new[] { light, medium, heavy }.Select((damage, kind) =>
                new Figure(DamageText + kind, damage * weapon.ShotCount, GUIMainUpgradeHelperFunctions.WeaponDamage(weapon, damage))),
            new Figure(RangeText, cells, GUIMainUpgradeHelperFunctions.WeaponDistance(weapon)),
            new Figure(RateText, GUIMainUpgradeHelperFunctions.WeaponShotsPerMin(weapon), GUIMainUpgradeHelperFunctions.WeaponFireRate(weapon)),
            Accuracy(GUIMainUpgradeHelperFunctions.WeaponStaticAccuracy(weapon)),
            .. weapon.WalkingShot != 0 ? [Accuracy(GUIMainUpgradeHelperFunctions.WeaponDynamicAccuracy(weapon)) with { TextId = WalkingText }] : Array.Empty<Figure>(),
            .. Blast(weapon.ExplosionRadius),
        ]);
    }

    public void Initiate(MineType mine)
    {
        var (light, medium, heavy) = (mine.DamageLight, mine.DamageMedium, mine.DamageHeavy);
        Show(mine.Name, mine.Icon, GUIMainUpgradeHelperFunctions.MineDamageMaxValue(mine), light, medium, heavy);
        // The label that holds the range of a weapon shows the price of a mine.
        reach.Text = mine.Price.ToString(CultureInfo.InvariantCulture);
        Array.ForEach(m_targets, target => target.SetActive(false));
        // SetTime is divided by ten, so 25 reads 2.5. Mine damage is shown as it is, without a
        // shot count.
        Fill(
        [
            .. new[] { light, medium, heavy }.Select((damage, kind) => new Figure(DamageText + kind, damage, GUIMainUpgradeHelperFunctions.WeaponDamage(damage))),
            new Figure(CostText, mine.Price, GUIMainUpgradeHelperFunctions.MinePrice(mine)),
            new Figure(LayingText, (mine.SetTime / 10f).ToString("0.0", CultureInfo.InvariantCulture), GUIMainUpgradeHelperFunctions.MineSetTime(mine)),
            .. Blast(mine.ExplosionRadius),
        ]);
    }

    protected override void OnCreated()
    {
        m_lines = new(line);
        line.SetActive(false);
        details.SetActive(false);
    }

    /// <summary>
    /// Exactly 1 reads 100 %, while other values keep one decimal: 0.75 reads 75.0 %.
    /// </summary>
    private static Figure Accuracy(float part) => new(AccuracyText, (part * 100).ToString(part == 1 ? "0" : "0.0", CultureInfo.InvariantCulture) + " %", part);

    /// <summary>
    /// A radius of 150 reads 1.50. A radius of 0 gives an empty array, so no line is added.
    /// </summary>
    private static Figure[] Blast(int radius) =>
        radius == 0 ? [] : [new(BlastText, (radius / 100f).ToString("0.00", CultureInfo.InvariantCulture), GUIMainUpgradeHelperFunctions.Explosion(radius))];

    private void Show(int name, string? icon, int damage, int light, int medium, int heavy)
    {
        (m_labelName.Text, m_spriteIcon.SpriteName, best.Text) = (Texts.Get(name), icon ?? "", damage.ToString(CultureInfo.InvariantCulture));
        // Picks the armor that suffers the most damage, and the lighter one on a tie: 50, 50, 30
        // gives ico_armor_1, and 20, 50, 50 gives ico_armor_2.
        armor.SpriteName = light >= medium && light >= heavy ? "ico_armor_1" : medium >= heavy ? "ico_armor_2" : "ico_armor_3";
    }

    private void Fill(List<Figure> figures) => m_lines.Fill(figures, (cell, figure) => cell.Show(figure));

    private void OnClick()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntInfoWeapon);
        details.SetActive(!details.ActiveSelf);
        m_spBtncheck.Flip = details.ActiveSelf ? SpriteFlip.Vertical : SpriteFlip.None;
        // The inner table goes first, because the outer one has to fit its new height.
        Array.ForEach(m_tables, table => table.Reposition());
    }
}
