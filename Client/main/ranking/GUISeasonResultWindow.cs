/*
 * Plays the change of rank between two seasons in two routines that an outside caller starts.
 * InitData must run first: it stores the stars of both ranks and rewinds the tweens.
 * StartFirstAnim then brings in the last season's rank, and StartSecondAnim replaces it with the
 * current one and counts up its stars. Nothing here makes the second wait for the first; each
 * calls back near its end, and that callback is the signal to go on.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>From the rank of the last season to that with which the next begins. Scripts set its pictures and play its two parts.</summary>
public sealed class GUISeasonResultWindow : SceneComponent
{
    /// <summary>
    /// The remainder gives the stars: 19003 has 3 and lies below 19005, so they come with an
    /// effect; 19005 has 5, which are simply set.
    /// </summary>
    private const int mStarDivider = 1000, FirstCodeWithoutEffects = 19005;

    [FromTemplate] private Tween TopLeft = null!, BottomCenter = null!;
    [FromTemplate] private ScaleTween BeforeRankIconScale = null!, BeforeRankIconSmallScale = null!, CurrentRankIconScale = null!, CurrentRankIconSmallScale = null!;
    [FromTemplate] private AlphaTween BeforeRankIconAlpha = null!, BeforeRankIconSmallAlpha = null!, CurrentRankIconAlpha = null!, CurrentRankIconSmallAlpha = null!;
    [FromTemplate] private UILabel LastTitle = null!, CurrentTitle = null!, ResultWord = null!, InheritWord = null!;
    [FromTemplate] private UISprite LastSeasonSprite = null!, CurrentSeasonSprite = null!;
    [FromTemplate] private StarManager Stars = null!;
    [FromTemplate] private SceneObject ContinueLabel = null!, ParticleOne = null!, ParticleTwo = null!;
    private int mLastMaxStar, mCurrentMaxStar, mLastStar, mCurrentStar;
    private bool mPlayStarAnim;

    /// <summary>
    /// Built anew at each reading. InitData uses it to rewind and OnDisabled to jump to the end, so
    /// a tween added here takes part in both.
    /// </summary>
    private Tween[] LastRank => [BeforeRankIconScale, BeforeRankIconAlpha, BeforeRankIconSmallScale, BeforeRankIconSmallAlpha];

    /// <summary>The last three digits of a rank's code are its stars.</summary>
    public void InitData(int lastRankCode, int currentRankCode, int lastMaxStar, int currentMaxStar)
    {
        (mLastMaxStar, mCurrentMaxStar) = (lastMaxStar, currentMaxStar);
        (mLastStar, mCurrentStar, mPlayStarAnim) = (lastRankCode % mStarDivider, currentRankCode % mStarDivider, currentRankCode < FirstCodeWithoutEffects);
        // BottomCenter is missing because ShowLast rewinds it itself.
        Tween[] tweens = [TopLeft, .. LastRank, CurrentRankIconScale, CurrentRankIconAlpha, CurrentRankIconSmallScale, CurrentRankIconSmallAlpha];
        Array.ForEach(tweens, tween => tween.ResetToBeginning());
    }

    public void StartFirstAnim(Action? callback) => StartRoutine(ShowLast(callback));

    public void StartSecondAnim(Action? callback) => StartRoutine(ShowCurrent(callback));

    public void PlayParticlesOne() => Play(ParticleOne);

    public void PlayParticlesTwo() => Play(ParticleTwo);

    /// <summary>Whoever hides it in the middle finds the last season's rank complete.</summary>
    protected override void OnDisabled()
    {
        // Sampling at 1 puts a tween at its end without playing it. The current rank's four tweens
        // are not touched.
        foreach (var tween in LastRank.Append(TopLeft).Append(BottomCenter))
            tween.Sample(1, true);
    }

    private static void Play(SceneObject particles) => Array.ForEach([.. particles.GetComponentsInChildren<ParticleEmitter>(true)], emitter => emitter.Play(false));

    /// <summary>
    /// Both routines start with this, so that nothing of the other one stays in view. CurrentTitle
    /// and ContinueLabel go off either way, as they belong to the end of a routine.
    /// </summary>
    private void ShowSeason(bool isLast)
    {
        LastTitle.SetActive(isLast);
        ResultWord.SetActive(isLast);
        LastSeasonSprite.SetActive(isLast);
        CurrentTitle.SetActive(false);
        InheritWord.SetActive(!isLast);
        CurrentSeasonSprite.SetActive(!isLast);
        ContinueLabel.SetActive(false);
    }

    /// <summary>
    /// The waits add up to 1.7 seconds before the callback. The last rank's two alpha tweens are
    /// not played here; they stay rewound for ShowCurrent.
    /// </summary>
    private IEnumerator ShowLast(Action? callback)
    {
        ShowSeason(isLast: true);
        Stars.SetStars(mLastMaxStar, mLastStar);
        BottomCenter.ResetToBeginning();
        yield return RoutineWait.Seconds(0.5f);
        TopLeft.Play();
        yield return RoutineWait.Seconds(0.3f);
        BeforeRankIconScale.Play();
        yield return RoutineWait.Seconds(0.3f);
        BeforeRankIconSmallScale.Play();
        yield return RoutineWait.Seconds(0.1f);
        PlayParticlesOne();
        BottomCenter.Play();
        yield return RoutineWait.Seconds(0.5f);
        callback.SCSafeInvoke();
        ContinueLabel.SetActive(true);
    }

    private IEnumerator ShowCurrent(Action? callback)
    {
        ShowSeason(isLast: false);
        // Emptied before it is hidden, so that it comes back without the last season's stars.
        Stars.SetStars(mCurrentMaxStar, 0);
        Stars.SetActive(false);
        yield return RoutineWait.Seconds(0.5f);
        BeforeRankIconAlpha.Play();
        BeforeRankIconSmallAlpha.Play();
        yield return RoutineWait.Seconds(0.7f);
        CurrentRankIconAlpha.Play();
        CurrentRankIconScale.Play();
        yield return RoutineWait.Seconds(0.4f);
        CurrentRankIconSmallAlpha.Play();
        CurrentRankIconSmallScale.Play();
        yield return RoutineWait.Seconds(0.1f);
        PlayParticlesTwo();
        yield return RoutineWait.Seconds(0.3f);
        Stars.SetActive(true);
        yield return RoutineWait.Seconds(0.5f);
        // With no stars the loop is skipped and the row stays empty. Three animated stars take 3 ×
        // 0.2 = 0.6 seconds, five plain ones 5 × 0.1 = 0.5.
        for (var star = 1; star <= mCurrentStar; star++)
        {
            if (mPlayStarAnim)
                Stars.PlayStarChange(star, true);
            else
                Stars.SetStars(mCurrentMaxStar, star);
            yield return RoutineWait.Seconds(mPlayStarAnim ? 0.2f : 0.1f);
        }
        yield return RoutineWait.Seconds(0.5f);
        CurrentTitle.SetActive(true);
        yield return RoutineWait.Seconds(0.5f);
        callback.SCSafeInvoke();
        ContinueLabel.SetActive(true);
    }
}
