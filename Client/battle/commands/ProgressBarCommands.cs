/*
 * Drives two progress bars, one for flags between two sides and one for a single side, each with a
 * command to create, update and remove it. Initiate reduces sides to their ids, and Apply looks up
 * the client's sides by them before it calls the panel.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public sealed class LCProgressBarFlagsCreate : InstantCommand, IInitiate<int, BattleSide, BattleSide>
{
    private int m_amount, m_sideId1, m_sideId2;

    public void Initiate(int amount, BattleSide side1, BattleSide side2) => (m_amount, m_sideId1, m_sideId2) = (amount, side1.Id, side2.Id);

    protected override void Apply() => Panels.ProgressBarFlags.Show(m_amount, GetSide(m_sideId1), GetSide(m_sideId2));
}

public sealed class LCProgressBarFlagsUpdate : InstantCommand, IInitiate<int, int, int, int>
{
    private int m_position1, m_position2, m_velocity1, m_velocity2;

    /// <summary>
    /// Positions come first, then velocities: (10, 20, 1, 2) means position 10 with velocity 1 for
    /// the first and 20 with 2 for the second.
    /// </summary>
    public void Initiate(int position1, int position2, int velocity1, int velocity2) =>
        (m_position1, m_position2, m_velocity1, m_velocity2) = (position1, position2, velocity1, velocity2);

    protected override void Apply() => Panels.ProgressBarFlags.UpdateBar(m_position1, m_position2, m_velocity1, m_velocity2);
}

public sealed class LCProgressBarFlagsRemove : InstantCommand
{
    protected override void Apply() => Panels.ProgressBarFlags.Hide();
}

public sealed class LCProgressBarSideCreate : InstantCommand, IInitiate<BattleSide, int, int, int, bool, bool>
{
    private int m_sideId, m_amount, m_header, m_hint;
    private bool m_showValue, m_valueHint;

    /// <summary>
    /// Header and hint stay numbers here; no text is looked up before the panel gets them.
    /// </summary>
    public void Initiate(BattleSide side, int amount, int header, int hint, bool showValue, bool valueHint) =>
        (m_sideId, m_amount, m_header, m_hint, m_showValue, m_valueHint) = (side.Id, amount, header, hint, showValue, valueHint);

    protected override void Apply() => Panels.ProgressBarSide.Show(GetSide(m_sideId), m_amount, m_header, m_hint, m_showValue, m_valueHint);
}

/// <summary>
/// Needs no fields: the base keeps the id and the value and finds the side.
/// </summary>
public sealed class LCProgressBarSideUpdate : SideNumberCommand
{
    protected override void Apply(ClientBattleSide side, int value) => Panels.ProgressBarSide.UpdateBar(side, value);
}

public sealed class LCProgressBarSideRemove : InstantCommand, IInitiate<BattleSide>
{
    private int m_sideId;

    public void Initiate(BattleSide side) => m_sideId = side.Id;

    protected override void Apply() => Panels.ProgressBarSide.Hide(GetSide(m_sideId));
}
