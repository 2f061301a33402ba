/*
 * Shows how many super weapons the own side has trained and opens the targeting layout on a tap.
 * OnUpdate reads Hud.OwnSide and hands the figures to SetEnoughEnergy and SetCount, which touch
 * the scene only when their value has changed. It calls SetPrototype, which gives the icon and the
 * hint texts, only while m_prototype is null and a weapon exists.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>There while the own side has a super weapon, dim while none has the energy.</summary>
public class GUIBattleSuperWeapon : SceneComponent
{
    private const int SpaceHeaderText = 3057, SpaceText = 3058, NuclearHeaderText = 3059, NuclearText = 3060;
    private const float WaitingAlpha = 0.4f;

    [FromTemplate] private SceneObject m_content = null!;
    [FromTemplate] private Collider m_collider = null!;
    [FromTemplate] private UISprite m_sprite = null!;
    [FromTemplate] private UILabel m_labelSuperWeaponCount = null!;
    [FromTemplate] private Tween m_tweener = null!;
    [FromTemplate] private SceneObject m_energy = null!;

    private UnitType? m_prototype;
    /// <summary>
    /// No real count, so that SetCount(0) in OnCreated passes as a change and hides the content.
    /// </summary>
    private int m_count = -1;
    /// <summary>
    /// Null until the first answer, so that either state is drawn the first time; OnClick treats
    /// null as too little energy.
    /// </summary>
    private bool? m_isEnoughEnergy;

    public void SetCount(int count)
    {
        if (!Hud.Changed(ref m_count, count))
            return;
        m_content.SetActive(count > 0);
        m_collider.Enabled = count > 0;
        m_labelSuperWeaponCount.Text = ConvertUtils.IntToStr(count);
        // Plays for a changed count above zero, so also when it falls from 2 to 1.
        if (count > 0)
            m_tweener.ResetAndPlay();
    }

    public void SetEnoughEnergy(bool isEnough)
    {
        if (!Hud.Changed(ref m_isEnoughEnergy, isEnough))
            return;
        m_sprite.Alpha = isEnough ? 1 : WaitingAlpha;
        m_energy.SetActive(!isEnough);
    }

    public void SetPrototype(UnitType type)
    {
        m_prototype = type;
        Hud.ShowModel(m_sprite, type.ModelName);
        var hint = GetComponent<GUIBattleHintWindowDisplayer>();
        if (hint != null)
            (hint.HeaderStringId, hint.TextStringId) =
                type.Fraction.Id == Fraction.CONFEDERATION_ID ? (SpaceHeaderText, SpaceText) : (NuclearHeaderText, NuclearText);
    }

    public void OnClick()
    {
        Hud.Answer(SceneObject, m_isEnoughEnergy == true);
        // The content stays tappable without energy: the tap then reports the shortage instead of
        // opening the layout.
        if (m_isEnoughEnergy == true)
            Hud.Layouts.SuperWeaponTargeting.Activate();
        else
            BattleUIEventHelper.InsufficientEnergy();
    }

    protected override void OnCreated() => SetCount(0);

    /// <summary>Asks and doesn't listen: the button is hidden in many layouts, and an observer changes sides.</summary>
    protected override void OnUpdate()
    {
        var weapons = Hud.OwnSide.TrainedSuperWeapons;
        SetEnoughEnergy(Hud.OwnSide.SuperWeaponReadyCount() > 0);
        SetCount(weapons.Count);
        // Relies on the weapon's Barracks having at least one entry, the first of which gives the
        // look.
        if (m_prototype == null && weapons.Count > 0)
            SetPrototype(weapons[0].PrototypeLevel.Barracks![0]);
    }
}
