/*
 * Lays out the top of the battle screen and shows two notices there, a countdown and a warning
 * that the battle ends soon. The timer asks the table for a new layout whenever it appears or
 * disappears, and the table then moves the feed and the popup dialog to fit. The countdown runs in
 * the timer's frame update and ends by hiding it, while the warning is hidden when its tween
 * finishes.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

public enum TimerColors { Deploy = 1, Lose, Win }

/// <summary>Stacks the timer and the bars at the top of the screen, and keeps the popup dialog and below it the feed under them.</summary>
public class GUIBattleTopPanelTable : SceneComponent
{
    private const int GapToFeed = 20;

    [FromTemplate] private UITable m_table = null!;

    /// <summary>Of its rows and the dialog below them, in units of the interface.</summary>
    public float Height { get; private set; }

    public void Reposition()
    {
        // The rows must be in place before they are measured. With a height of 80, the feed goes
        // to 100 and the dialog to -80; an empty table lets the feed move up.
        m_table.Reposition();
        var (hud, dialog) = (Hud.GUI2D, Hud.GUI2D.PopupDialog);
        float height = m_table.GetChildren().Count == 0 ? 0 : HeightOf(this);
        if (height == 0)
            hud.InfoFeed.AttemptToMoveUp();
        else
            hud.InfoFeed.MoveDown(height + GapToFeed);
        dialog.SetLocalPositionY(-height);
        // A closed dialog takes no room, so the lower feed and the total height count it only
        // while it is active.
        var dialogHeight = dialog.SceneObject.ActiveSelf ? HeightOf(dialog) : 0;
        hud.LowerFeed(dialogHeight);
        Height = height + dialogHeight;
    }

    /// <summary>
    /// Measured relative to the top anchor, so that heights of different panels are in the same
    /// units and can be added.
    /// </summary>
    private static float HeightOf(SceneComponent panel) => UIWidget.RelativeBounds(Hud.GUI2D.AnchorTopCenter.Transform, panel.Transform).Size.Y;
}

/// <summary>Counts down to a tick, and blinks through the last seconds.</summary>
public class GUIInfoTimer : SceneComponent
{
    [FromTemplate] private float m_blinkTimeBeforeFinish;
    [FromTemplate] private UILabel m_label = null!;
    [FromTemplate] private UILabel m_timerText = null!;
    [FromTemplate] private ClipPlayer m_animation = null!;
    [FromTemplate] private string m_animationStartName = "";
    [FromTemplate] private string m_mainAnimationName = "";

    /// <summary>By <see cref="TimerColors"/>.</summary>
    [FromTemplate] private Color[] m_tweenColors = [];

    private int m_finishTick, m_seconds;

    public bool IsShowing => SceneObject.ActiveSelf;

    public void StartShowing(int finishTick, string text, TimerColors color)
    {
        // The colour is used as an index, so a value outside the array hides the timer before the
        // exception leaves.
        if (color < 0 || (int)color >= m_tweenColors.Length)
        {
            StopShowing();
            throw new SCException($"Color number '{color}' is not available. Possible range: 0..{m_tweenColors.Length}");
        }
        (m_finishTick, m_seconds) = (finishTick, -1);
        (m_label.Text, m_label.Color) = (text, m_tweenColors[(int)color]);
        // The timer has to be active before the table is laid out, or its row would not be
        // counted.
        SceneObject.SetActive(true);
        Play(m_animationStartName);
        Hud.GUI2D.TopPanelTable.Reposition();
        // Writes the time without waiting for a frame. StartShowing has set the seconds to -1,
        // which the clamped value can't equal, so this call gets through; if the finish tick has
        // already passed, it hides the timer at once.
        OnUpdate();
    }

    public void StopShowing()
    {
        SceneObject.SetActive(false);
        Hud.GUI2D.TopPanelTable.Reposition();
    }

    protected override void OnUpdate()
    {
        if (!Hud.Changed(ref m_seconds, Math.Max(GUIUtils.ConvertTicksToSeconds(m_finishTick - ClientBattleContext.CurrentTick), 0)))
            return;
        m_timerText.Text = GUIUtils.FormatTime(m_seconds);
        if (m_seconds == 0)
            StopShowing();
        else if (m_seconds < m_blinkTimeBeforeFinish)
            Play(m_mainAnimationName);
    }

    private void Play(string clip)
    {
        // Stopping first makes the clip start from its beginning even if it is still playing.
        m_animation.Stop();
        m_animation.Play(clip);
    }
}

/// <summary>The battle ends soon, and the more active alliance will win it.</summary>
public class GUIBattleTimeWarning : SceneComponent
{
    private const int VersusText = 613, ContentText = 614, HeaderText = 2431;

    [FromTemplate] private UILabel m_labelHeader = null!;
    [FromTemplate] private UILabel m_labelContent = null!;
    [FromTemplate] private UILabel m_labelVS = null!;
    [FromTemplate] private UILabel m_labelYour = null!;
    [FromTemplate] private UILabel m_labelEnemy = null!;
    [FromTemplate] private UILabel m_labelYourActivity = null!;
    [FromTemplate] private UILabel m_labelEnemyActivity = null!;
    [FromTemplate] private UIProgressBar m_progressBarYour = null!;
    [FromTemplate] private UIProgressBar m_progressBarEnemy = null!;
    [FromTemplate] private Tween m_tweenFast = null!;

    /// <param name="time">Minutes left; the activities are percentages.</param>
    public void Show(int yourActivity, int enemyActivity, int time, string yourLabel, string enemyLabel)
    {
        BattleWindowUtils.CloseDialogs();
        (m_labelHeader.Text, m_labelContent.Text, m_labelVS.Text) = (Texts.Format(HeaderText, time), Texts.Get(ContentText), Texts.Get(VersusText));
        (m_labelYour.Text, m_labelYourActivity.Text, m_progressBarYour.Value) = (yourLabel, $"{yourActivity}%", yourActivity / 100f);
        (m_labelEnemy.Text, m_labelEnemyActivity.Text, m_progressBarEnemy.Value) = (enemyLabel, $"{enemyActivity}%", enemyActivity / 100f);
        SceneObject.SetActive(true);
        // Set before the tween starts. A second call restarts the tween, so the warning stays for
        // a full run again.
        m_tweenFast.Finished = () => SceneObject.SetActive(false);
        m_tweenFast.ResetAndPlay();
    }
}
