/*
 * Binds the special actions of units to buttons: each concrete class passes one flag to its base,
 * which decides when the button shows and which order a default press sends. Where OnButtonClick
 * is replaced, the press sends a command of its own, opens a layout through Layouts, or adds a
 * voice to the default order. Classes on the targeting base also count, in every late update, the
 * selected units that offer the flag and pass IsUnitCanExecuteAction; with none left the button is
 * disabled and Hindrance names the text for a press.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.gui.unitspec;

public class GUIBattleActionUnitSpecStop() : AbstractGUIBattleActionUnitSpec(ClientUnitStateSpecType.Stop)
{
    protected override string Caption => Texts.Get(110010);

    /// <summary>
    /// The base isn't called, so no order goes out by flag; stopping has a command of its own.
    /// </summary>
    protected override void OnButtonClick()
    {
        AICommandHelper.SendSelectedUnitsStop();
        Effects.Clear();
        Voices.TryPlayStopVoiceToSelectedUnits();
    }
}

public class GUIBattleActionUnitSpecPatrolTargeting() : AbstractGUIBattleActionUnitSpec(ClientUnitStateSpecType.Patrol)
{
    protected override string Caption => Texts.Get(110005);

    /// <summary>
    /// Sends no order yet, only opens the layout. The counter therefore counts presses, not
    /// patrols.
    /// </summary>
    protected override void OnButtonClick()
    {
        Layouts.UnitPatrolTargeting.Activate();
        Counters.IncrementPatrolButtonCount();
    }
}

public class GUIBattleActionUnitSpecHoldPosition() : AbstractGUIBattleActionUnitSpec(ClientUnitStateSpecType.HoldPosition)
{
    protected override string Caption => Texts.Get(110006);

    /// <summary>
    /// Needs no target, so the command goes out with the press.
    /// </summary>
    protected override void OnButtonClick()
    {
        AICommandHelper.SendSelectedUnitsHoldPosition();
        Voices.TryPlayHoldPositionVoiceToSelectedUnits();
        Counters.IncrementHoldPositionCount();
    }
}

/// <summary>
/// Has no caption of its own, so the template's text stays. Units that offer the action all count,
/// as nothing further is tested.
/// </summary>
public class GUIBattleActionUnitSpecDefend() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.Defend)
{
    protected override void OnButtonClick() => AICommandHelper.SendSelectedUnitsDefend();
}

public class GUIBattleActionUnitSpecBombard() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.Bombard)
{
    protected override string Caption => Texts.Get(110007);
    /// <summary>
    /// Must match the test below, as it is the reason given when all the guns fail it.
    /// </summary>
    protected override int Hindrance => StillDeploying;

    /// <summary>A gun forgets the target that it is given while it digs in.</summary>
    protected override bool IsUnitCanExecuteAction(ClientUnit unit) => unit.ProcessState != ClientUnitProcessState.TranslateToSpec;

    /// <summary>
    /// Opens the layout even if some guns are still deploying: with 2 of 5 digging in, the count
    /// shows 3 and the button stays enabled.
    /// </summary>
    protected override void OnButtonClick() => Layouts.UnitBombardTargeting.Activate();
}

public class GUIBattleActionUnitSpecBomberTargeting() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.Bomber)
{
    protected override string Caption => Texts.Get(110016);
    protected override int Hindrance => TooLittleEnergy;

    /// <summary>
    /// The helper holds the whole rule; the hint above blames energy whenever no bomber passes it.
    /// </summary>
    protected override bool IsUnitCanExecuteAction(ClientUnit unit) => ClientUnitHelper.IsUnitBomberCanTargeting(unit);

    protected override void OnButtonClick() => Layouts.UnitBomberTargeting.Activate();
}

/// <summary>Guns deploy by it. Saboteurs only hide, so for them the button speaks of cloaks.</summary>
public abstract class AbstractGUIBattleActionUnitSpecSiege(ClientUnitStateSpecType specType, int caption, int cloakCaption)
    : AbstractGUIBattleActionUnitSpecTargeting(specType)
{
    /// <summary>
    /// Remembered between updates: it keeps its value while no selected unit offers the action, and
    /// starts out false, which gives the plain caption.
    /// </summary>
    private bool m_cloaks;

    protected override string Caption => Texts.Get(m_cloaks ? cloakCaption : caption);

    protected override void OnLateUpdate()
    {
        // Returns early there when the count is unchanged, but that ends only the base's part; the
        // caption is still worked out below.
        base.OnLateUpdate();
        var units = ClientBattleContext.Selection.SelectedUnits;
        // The last unit that offers the action decides for a mixed selection. A gun with -1
        // followed by a saboteur with 0 gives the cloak caption, the reverse order the plain one.
        for (var i = 0; i < units.Count; i++)
            if (units[i].Offers(SpecType))
                m_cloaks = units[i].PrototypeSpecState.Invisible >= 0;
        // Other buttons set their caption once, at the first update; this one must repeat it
        // because the selection can change its meaning.
        ShowCaption();
    }
}

public class GUIBattleActionUnitSpecToSiege() : AbstractGUIBattleActionUnitSpecSiege(ClientUnitStateSpecType.ToSiege, 110008, 19148)
{
    protected override void OnButtonClick()
    {
        // Sends the order by flag; the override only adds the voice.
        base.OnButtonClick();
        Voices.TryPlaySiegeModeVoiceToSelectedUnits();
    }
}

/// <summary>
/// Sends the order by flag like its counterpart, but without a voice.
/// </summary>
public class GUIBattleActionUnitSpecFromSiege() : AbstractGUIBattleActionUnitSpecSiege(ClientUnitStateSpecType.FromSiege, 110009, 19149);

/// <summary>
/// Inherits the energy test, which is strict: if the activation takes 50, a unit with exactly 50
/// doesn't count and one with 51 does.
/// </summary>
public class GUIBattleActionUnitSpecToShield() : AbstractGUIBattleActionUnitSpecField(ClientUnitStateSpecType.ToShield)
{
    protected override string Caption => Texts.Get(110022);

    protected override void OnButtonClick()
    {
        base.OnButtonClick();
        Voices.TryPlayActivateShieldVoiceToSelectedUnits();
    }
}

/// <summary>
/// Built on the plain targeting base, not the field one, so a unit too low on energy to raise a
/// shield can still drop it.
/// </summary>
public class GUIBattleActionUnitSpecFromShield() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.FromShield)
{
    protected override string Caption => Texts.Get(110023);
}

/// <summary>
/// Shares the shield's energy threshold, so changing that value on the battle's side moves both
/// buttons.
/// </summary>
public class GUIBattleActionUnitSpecToFog() : AbstractGUIBattleActionUnitSpecField(ClientUnitStateSpecType.ToFog)
{
    protected override string Caption => Texts.Get(110019);

    protected override void OnButtonClick()
    {
        base.OnButtonClick();
        Voices.TryPlayActivateFogVoiceToSelectedUnits();
    }
}

/// <summary>
/// No energy test, as for lowering a shield.
/// </summary>
public class GUIBattleActionUnitSpecFromFog() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.FromFog)
{
    protected override string Caption => Texts.Get(110020);
}

/// <summary>
/// Takes its energy test from the field base, so the same threshold as for shield and fog applies.
/// </summary>
public class GUIBattleActionUnitSpecToBuff() : AbstractGUIBattleActionUnitSpecField(ClientUnitStateSpecType.ToBuff)
{
    /// <summary>
    /// FixedTexts is asked with the string itself, where most captions here use a number; changing
    /// the literal changes the lookup.
    /// </summary>
    protected override string Caption => FixedTexts.Get("Buff开");

    protected override void OnButtonClick()
    {
        base.OnButtonClick();
        // Uses the shield's voice, so a change to that voice is heard here too.
        Voices.TryPlayActivateShieldVoiceToSelectedUnits();
    }
}

public class GUIBattleActionUnitSpecFromBuff() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.FromBuff)
{
    protected override string Caption => FixedTexts.Get("Buff关");
}

public class GUIBattleActionUnitSpecPsiAttack() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.PsiAttack)
{
    /// <summary>
    /// No order leaves with the press; it only opens the layout.
    /// </summary>
    protected override void OnButtonClick() => Layouts.UnitPsionicTargeting.Activate();
}

public class GUIBattleActionUnitSpecMineGround() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.MineGround)
{
    protected override string Caption => Texts.Get(110015);

    protected override void OnButtonClick() => Layouts.UnitMining.Activate();
}

/// <summary>Only counts, and no unit of ours offers it: a battle never sets off the charges that saboteurs lay.</summary>
public class GUIBattleActionUnitSpecMineBuilding() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.MineBuilding)
{
    /// <summary>
    /// Left empty on purpose of effect: without this override the base would send the order by
    /// flag.
    /// </summary>
    protected override void OnButtonClick() { }
}

public class GUIBattleActionUnitSpecDemineGround() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.DemineGround)
{
    protected override string Caption => Texts.Get(110021);

    protected override void OnButtonClick() => Layouts.UnitDemining.Activate();
}

/// <summary>
/// On the simple base, so it shows no count and isn't disabled when units can't obey.
/// </summary>
public class GUIBattleActionUnitSpecFighterGuard() : AbstractGUIBattleActionUnitSpec(ClientUnitStateSpecType.FighterGuard)
{
    protected override string Caption => Texts.Get(110017);

    protected override void OnButtonClick() => AICommandHelper.SendSelectedUnitFightersGuard();
}

public class GUIBattleActionUnitSpecAircraftRebase() : AbstractGUIBattleActionUnitSpec(ClientUnitStateSpecType.AircraftRebase)
{
    protected override string Caption => Texts.Get(110018);

    /// <summary>
    /// Only opens the layout; like the fighters' button it has no count.
    /// </summary>
    protected override void OnButtonClick() => Layouts.UnitAircraftsRebase.Activate();
}

/// <summary>
/// Paired with Unhide by opposite tests on the task. The press itself is the base's order by flag.
/// </summary>
public class GUIBattleActionUnitSpecHide() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.Hide)
{
    protected override bool IsUnitCanExecuteAction(ClientUnit unit) => unit.TaskType != ClientUnitTaskType.Hide;
}

public class GUIBattleActionUnitSpecUnhide() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.Unhide)
{
    protected override bool IsUnitCanExecuteAction(ClientUnit unit) => unit.TaskType == ClientUnitTaskType.Hide;
}

/// <summary>
/// Opposite of the next button. Of 5 units that offer both actions, 2 of them holding fire, this
/// one shows 3 and the other 2.
/// </summary>
public class GUIBattleActionUnitSpecDontShoot() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.DontShoot)
{
    protected override string Caption => Texts.Get(110011);

    protected override bool IsUnitCanExecuteAction(ClientUnit unit) => unit.TaskType != ClientUnitTaskType.DontShoot;
}

public class GUIBattleActionUnitSpecCanShoot() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.CanShoot)
{
    protected override string Caption => Texts.Get(110012);

    /// <summary>
    /// Must stay the exact opposite of the test above, or a unit could count for both buttons or
    /// for neither.
    /// </summary>
    protected override bool IsUnitCanExecuteAction(ClientUnit unit) => unit.TaskType == ClientUnitTaskType.DontShoot;
}

public class GUIBattleActionUnitSpecTakePositions() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.TakePositions)
{
    protected override string Caption => Texts.Get(110013);

    /// <summary>
    /// The count tells how many units offer the action; the order waits for the layout.
    /// </summary>
    protected override void OnButtonClick() => Layouts.UnitTakePositions.Activate();
}

public class GUIBattleActionUnitSpecSameSpeed() : AbstractGUIBattleActionUnitSpec(ClientUnitStateSpecType.SameSpeed)
{
    protected override string Caption => Texts.Get(110014);

    /// <summary>
    /// Opens a layout instead of sending the flag's order.
    /// </summary>
    protected override void OnButtonClick() => Layouts.UnitSameSpeed.Activate();
}

public class GUIBattleActionUnitSpecTransportLoad() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.Load)
{
    protected override string Caption => FixedTexts.Get("装载");

    protected override void OnButtonClick()
    {
        // The argument is all that sets this command apart from the unloading button's, which
        // passes 0.
        AICommandHelper.SendTransportAction(1);
        Voices.TryPlayActivateShieldVoiceToSelectedUnits();
    }
}

/// <summary>
/// Counts the units that offer unloading; it adds no test of its own, for instance of what they
/// carry.
/// </summary>
public class GUIBattleActionUnitSpecTransportUnLoad() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.UnLoad)
{
    protected override string Caption => FixedTexts.Get("卸载");

    protected override void OnButtonClick()
    {
        AICommandHelper.SendTransportAction(0);
        Voices.TryPlayActivateShieldVoiceToSelectedUnits();
    }
}

/// <summary>
/// For the units that board, while the two buttons above act on the transports' flags. The press
/// opens a layout and sends nothing itself.
/// </summary>
public class GUIBattleActionUnitSpecLoadOn() : AbstractGUIBattleActionUnitSpecTargeting(ClientUnitStateSpecType.CanLoaded)
{
    protected override string Caption => FixedTexts.Get("进入载具");

    protected override void OnButtonClick() => Layouts.UnitLoading.Activate();
}
