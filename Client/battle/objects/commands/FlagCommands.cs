/*
 * Creates flags on the battlefield and keeps their ring, assist display and owner in step with the
 * battle logic. ClientFlag.Initiate enters a new flag in Flags, where the other commands find it
 * by id, so creation has to be applied first. Progress and capture meet in ClientFlag.InProgress:
 * LCFlagCaptureProgress sets it by writing TimerProgress, and LCFlagCaptured clears it, which ends
 * a progress command that is still running.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public sealed class LCFlagCreate : InstantCommand, IInitiate<Flag>
{
    private int m_flagId, m_flagIndex, m_bonus, m_sight, m_attack, m_cp, m_titleId, m_hintId, m_nameId, m_captureTime, m_captureRadius, m_bonusRadius;
    private Point2i m_cell;
    private ClientFlagModelType m_modelId;

    /// <summary>
    /// FlagIndex is read here and not in Apply, so the name keeps the index that held when the
    /// command was made, even if the counter moves on before it is applied.
    /// </summary>
    public void Initiate(Flag flag)
    {
        (m_flagId, m_flagIndex) = (flag.Id, ClientBattleContext.Statistics.BattleEntityIndexes.FlagIndex);
        (m_cell, m_modelId) = (new(flag.X, flag.Y), (ClientFlagModelType)flag.ModelId);
        (m_bonus, m_sight, m_attack, m_cp) = (flag.Bonus, flag.Sight, flag.Attack, flag.Cp);
        (m_titleId, m_hintId, m_nameId) = (flag.Title, flag.Hint, flag.NameId);
        (m_captureTime, m_captureRadius, m_bonusRadius) = (flag.CaptureTime, flag.CaptureRadius, flag.BonusRadius);
    }

    protected override void Apply()
    {
        var model = BattlePrefabHelper.CreateFlag(Screen.OthersNode, m_cell, m_modelId);
        model.Name += $" ({m_flagIndex}:{m_flagId})";
        BattlePrefabHelper.EntityOf<ClientFlag>(model).Initiate(
            m_flagId, m_bonus, m_sight, m_attack, m_cp, m_titleId, m_hintId, m_nameId, m_captureTime, m_captureRadius, m_bonusRadius, m_modelId);
    }
}

public sealed class LCFlagCaptureAreaVisibleChanged : InstantCommand, IInitiate<Flag, bool>
{
    private int m_flagId;
    private bool m_visible;

    public void Initiate(Flag flag, bool visible) => (m_flagId, m_visible) = (flag.Id, visible);

    protected override void Apply()
    {
        var flag = ClientBattleContext.Flags.GetValue(m_flagId);
        if (m_visible)
            flag.ShowAssist();
        else
            flag.HideAssist();
    }
}

/// <summary>The ring slides on while the same side goes on capturing, and jumps when another begins.</summary>
public sealed class LCFlagCaptureProgress : AbstractLogicCommand, IInitiate<Flag, BattleSide, float>
{
    private ClientFlag? m_flag;
    private int m_flagId, m_newCaptureSideId;
    private float m_originalProgress, m_targetProgress;

    public void Initiate(Flag flag, BattleSide side, float progress) => (m_flagId, m_newCaptureSideId, m_targetProgress) = (flag.Id, side.Id, progress);

    /// <summary>
    /// Execute takes a null flag as the sign of its first call, so this makes the next one start
    /// afresh.
    /// </summary>
    public override void Destroy() => m_flag = null;

    public override bool Execute(float deltaTime)
    {
        if (m_flag == null)
        {
            m_flag = ClientBattleContext.Flags.GetValue(m_flagId);
            var side = GetSide(m_newCaptureSideId);
            // Has to read ProgressSide before the next line overwrites it, or the sides would
            // match each time and the ring would not jump. After a capture the ring stands at 1
            // with InProgress false, so even the same side starts from the target and not from 1.
            m_originalProgress = m_flag.InProgress && m_flag.ProgressSide == side ? m_flag.TimerProgress : m_targetProgress;
            // The setter also brings up the capture display if it is hidden.
            m_flag.ProgressSide = side;
        }
        else if (!m_flag.InProgress)
            // It was captured later in this tick.
            return true;
        // Sets InProgress as well, which is why only later calls may test it. From 0.4 towards
        // 0.6, a deltaTime of 0.5 shows 0.5.
        m_flag.TimerProgress = MathEx.Lerp(m_originalProgress, m_targetProgress, deltaTime);
        // Equal ends mean a jump, which is complete after one call.
        return m_originalProgress == m_targetProgress;
    }
}

public sealed class LCFlagCaptured : InstantCommand, IInitiate<Flag, BattleSide>
{
    private int m_flagId, m_sideId;

    public void Initiate(Flag flag, BattleSide side) => (m_flagId, m_sideId) = (flag.Id, side.Id);

    protected override void Apply()
    {
        var flag = ClientBattleContext.Flags.GetValue(m_flagId);
        flag.Capture(GetSide(m_sideId));
        // Follows Capture, so the progress bar is handed a flag whose Side is already the new
        // owner.
        Hud.GUI2D.ProgressBarFlags.FlagCapture(flag);
        if (IsOwnSide(m_sideId))
            Screen.BattleVoicesPlayer.TryPlayFlagCapturedVoice(flag);
    }
}
