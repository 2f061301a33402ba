namespace com.stonecrow.vyr.gui;

/// <summary>Opens and starts a movie of the game's content.</summary>
public class KinoraControl : SceneComponent
{
    private const int FramesBeforeOpening = 3;

    [FromTemplate] public MoviePlayer mediaPlayer = null!;
    [FromTemplate] public string fileName = "";

    /// <summary>True while the movie has no picture yet.</summary>
    public static bool VideoIsReady(MoviePlayer? player) => player != null && player.IsPlaying && !player.HasPicture;

    public void StartPlay() => StartRoutine(LoadVideo());

    /// <summary>Nothing will be shown, and no end will be reported.</summary>
    protected virtual void OnOpenFailed()
    {
    }

    private IEnumerator LoadVideo()
    {
        for (int frame = 0; frame < FramesBeforeOpening; frame++)
            yield return RoutineWait.EndOfFrame;
        if (mediaPlayer.Open(fileName))
            yield break;
        EngineLog.Write(LogKind.Error, "Failed to open video!", this);
        OnOpenFailed();
    }
}

/// <summary>Turns objects for scripts: about one of their axes to an angle, once or again and again.</summary>
public static class TweenHelper
{
    public static Tween RotateLocalX(SceneComponent target, float angle, float duration) =>
        Turn(target, target.Transform.LocalEulerAngles with { X = angle }, duration);

    public static Tween RotateLocalY(SceneComponent target, float angle, float duration) =>
        Turn(target, target.Transform.LocalEulerAngles with { Y = angle }, duration);

    public static Tween RotateLocalZ(SceneComponent target, float angle, float duration) =>
        Turn(target, target.Transform.LocalEulerAngles with { Z = angle }, duration);

    public static Tween LoopRotateLocalX(SceneComponent target, float angle, float duration) => Looped(RotateLocalX(target, angle, duration));

    public static Tween LoopRotateLocalY(SceneComponent target, float angle, float duration) => Looped(RotateLocalY(target, angle, duration));

    public static Tween LoopRotateLocalZ(SceneComponent target, float angle, float duration) => Looped(RotateLocalZ(target, angle, duration));

    private static RotationTween Turn(SceneComponent target, Vector3 angles, float duration) => RotationTween.Begin(target.SceneObject, duration, angles);

    private static Tween Looped(Tween tween)
    {
        tween.Loop = TweenLoop.Loop;
        return tween;
    }
}
