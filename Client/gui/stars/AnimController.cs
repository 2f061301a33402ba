/*
 * Plays the change from one rank to another as a chain of timed routines. PlayRankAnim rewinds
 * what an earlier run left, shows the old rank and starts Change, which picks one routine from the
 * two rank codes and calls back after it has ended. Those routines are built from ShowCurrentRank,
 * ShowNewRank, LightStars and PutOutStars, and wait for each step before the next. StarManager
 * keeps the stars; its CurStar is what SetStar last gave it, not what the star animations have lit
 * or put out since.
 */
namespace com.stonecrow.vyr.gui;

public enum TitleChangingType { StarToNumber, StarToStar, NumberToStar, NumberMinusOne, NumberAddOne }

/// <summary>Plays a change of rank on its badge. A rank's code is its title times 1000 plus its stars; the highest ranks count these as a number.</summary>
public class AnimController : SceneComponent
{
    /// <summary>
    /// A code of 7003 is title 7 with 3 stars. 19004 is the last code shown with single stars, so
    /// 19005 is the first one shown as a number.
    /// </summary>
    private const int mStarDivider = 1000, mNumberTitleLine = 19004;

    [FromTemplate] private StarManager StarController = null!;
    [FromTemplate] private UISprite CurRankSprite = null!, NewRankSprite = null!, CurRankSmallSprite = null!, NewRankSmallSprite = null!;
    [FromTemplate] private SceneObject ParticleOne = null!, ParticleTwo = null!;
    [FromTemplate] private ScaleTween CurRankScale = null!, CurRankSmallScale = null!, NewRankScale = null!, NewRankSmallScale = null!;
    [FromTemplate] private AlphaTween CurRankAlpha = null!, CurRankSmallAlpha = null!, NewRankSmallAlpha = null!, CurTitleAlpha = null!, NewTitleAlpha = null!;

    /// <summary>
    /// 19004 to 19005 gives StarToNumber, and 19005 to 19006 gives NumberAddOne. Two equal codes
    /// above the line give NumberMinusOne; Change plays both number cases the same way.
    /// </summary>
    public static TitleChangingType CheckChangingType(int fromRankCode, int toRankCode) =>
        (fromRankCode > mNumberTitleLine, toRankCode > mNumberTitleLine) switch
        {
            (false, false) => TitleChangingType.StarToStar,
            (false, true) => TitleChangingType.StarToNumber,
            (true, false) => TitleChangingType.NumberToStar,
            _ => fromRankCode < toRankCode ? TitleChangingType.NumberAddOne : TitleChangingType.NumberMinusOne,
        };

    public static void PlayParticles(ParticleEmitter[] particles) => Array.ForEach(particles, static emitter => emitter.Play(false));

    /// <param name="callBack">Isn't called when the badge is hidden before the end.</param>
    public void PlayRankAnim(
        int fromRankCode, int toRankCode, string curSpriteName, string toSpriteName, string curSpriteSmallName, string toSpriteSmallName,
        int curMaxStar, int toMaxStar, Action? callBack)
    {
        // Stops a run that is still going, so that its later steps can't touch the sprites and
        // stars set up below. Its callback is dropped with it.
        StopAllRoutines();
        ShowPicture(CurRankSprite, curSpriteName);
        ShowPicture(NewRankSprite, toSpriteName);
        ShowPicture(CurRankSmallSprite, curSpriteSmallName);
        ShowPicture(NewRankSmallSprite, toSpriteSmallName);
        Rewind(CurRankScale, CurRankAlpha, CurRankSmallScale, CurRankSmallAlpha, CurTitleAlpha);
        Rewind(NewRankScale, NewRankSmallScale, NewRankSmallAlpha, NewTitleAlpha);
        // Has to come before the routine starts, because ChangeTitle and StarToNumber read CurStar
        // to know how many stars to put out.
        SetStar(curMaxStar, fromRankCode % mStarDivider);
        StartRoutine(Change(fromRankCode, toRankCode, toMaxStar, callBack));
    }

    public void SetStar(int max, int cur) => StarController.SetStars(max, cur);

    public void PlayStarAnim(int index, bool on) => StarController.PlayStarChange(index, on);

    protected override void OnEnabled() => Rewind(CurTitleAlpha, NewTitleAlpha);

    private static void ShowPicture(UISprite sprite, string name)
    {
        sprite.SpriteName = name;
        sprite.MakePixelPerfect();
    }

    private static void Rewind(params ReadOnlySpan<Tween> tweens)
    {
        foreach (var tween in tweens)
        {
            tween.Enabled = false;
            tween.ResetToBeginning();
        }
    }

    /// <summary>Starts the tweens together; the wait is the time until the next step.</summary>
    private static RoutineWait Play(float seconds, params ReadOnlySpan<Tween> tweens)
    {
        // The wait doesn't depend on the tweens' own lengths: a tween that takes longer than the
        // given seconds runs on into the next step.
        foreach (var tween in tweens)
            tween.Play();
        return Yielders.ForSeconds(seconds);
    }

    private IEnumerator Change(int from, int to, int toMaxStar, Action? callBack)
    {
        // From 7004 to 8001 titleDelta is 1 and toStar is 1, so a new title is shown; from 7002 to
        // 7004 titleDelta is 0 and only stars change.
        int titleDelta = to / mStarDivider - from / mStarDivider, toStar = to % mStarDivider;
        yield return CheckChangingType(from, to) switch
        {
            TitleChangingType.StarToStar when titleDelta == 0 => ChangeStars(from % mStarDivider, toStar),
            TitleChangingType.StarToStar => ChangeTitle(titleDelta > 0, toMaxStar, toStar),
            TitleChangingType.StarToNumber => StarToNumber(toMaxStar, toStar),
            TitleChangingType.NumberToStar => NumberToStar(toMaxStar, toStar),
            _ => ChangeNumber(toMaxStar, toStar),
        };
        callBack?.Invoke();
    }

    private IEnumerator ChangeStars(int fromStar, int toStar)
    {
        yield return Yielders.ForMilliseconds500;
        yield return ShowCurrentRank();
        // From 2 stars to 4 this lights 3 and 4. From 4 to 2 the range 5 to 2 is empty, and the
        // branch below puts out 3 and 4 instead.
        yield return LightStars(fromStar + 1, toStar, 0.5f);
        if (toStar < fromStar)
            yield return PutOutStars(toStar + 1, fromStar);
    }

    private IEnumerator ChangeTitle(bool rises, int toMaxStar, int toStar)
    {
        yield return Yielders.ForMilliseconds500;
        // On a fall the old stars stay lit until SetStar clears them in one go, after the new rank
        // has appeared.
        if (rises)
            yield return PutOutStars(1, StarController.CurStar);
        yield return ShowNewRank();
        SetStar(toMaxStar, 0);
        yield return LightStars(1, toStar, 0.3f);
    }

    private IEnumerator StarToNumber(int toMaxStar, int toStar)
    {
        yield return Yielders.ForMilliseconds500;
        yield return PutOutStars(1, StarController.CurStar);
        yield return ShowNewRank();
        SetStar(toMaxStar, toStar);
        yield return Yielders.ForMilliseconds500;
    }

    private IEnumerator NumberToStar(int toMaxStar, int toStar)
    {
        yield return Yielders.ForMilliseconds500;
        // With the same index as both ends the loop runs once, with -1, which StarManager takes
        // for the star beside the number.
        yield return PutOutStars(StarManager.NumberStarIndex, StarManager.NumberStarIndex);
        yield return ShowNewRank();
        SetStar(toMaxStar, 0);
        yield return LightStars(1, toStar, 0.2f);
    }

    private IEnumerator ChangeNumber(int toMaxStar, int toStar)
    {
        yield return ShowCurrentRank();
        yield return Yielders.ForSeconds(0.3f);
        // The number is exchanged in one step, whether it rises or falls; the sprites of the new
        // rank aren't brought in.
        SetStar(toMaxStar, toStar);
        yield return Yielders.ForSeconds(0.3f);
    }

    private IEnumerator ShowCurrentRank()
    {
        yield return Play(0.4f, CurRankScale);
        yield return Play(0.3f, CurRankSmallScale);
        PlayParticles(ParticleOne.GetComponentsInChildren<ParticleEmitter>(true));
        yield return Yielders.ForSeconds1;
    }

    /// <summary>
    /// The old rank's pulse takes 1.7 seconds, and the three steps that fade it out and bring in
    /// the new one take another 0.75.
    /// </summary>
    private IEnumerator ShowNewRank()
    {
        yield return ShowCurrentRank();
        yield return Play(0.3f, CurRankAlpha, CurRankSmallAlpha);
        yield return Play(0.25f, CurTitleAlpha, NewTitleAlpha, NewRankScale);
        yield return Play(0.2f, NewRankSmallAlpha, NewRankSmallScale);
        PlayParticles(ParticleTwo.GetComponentsInChildren<ParticleEmitter>(true));
        yield return null;
    }

    private IEnumerator LightStars(int first, int last, float secondsEach)
    {
        for (int star = first; star <= last; star++)
        {
            PlayStarAnim(star, true);
            yield return Yielders.ForSeconds(secondsEach);
        }
    }

    private IEnumerator PutOutStars(int first, int last)
    {
        for (int star = first; star <= last; star++)
            PlayStarAnim(star, false);
        yield return Yielders.ForMilliseconds500;
    }
}
