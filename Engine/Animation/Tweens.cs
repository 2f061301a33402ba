namespace Engine;

public sealed class AlphaTween : Tween
{
    public float From { get; set; }
    public float To { get; set; }

    public static AlphaTween Begin(SceneObject target, float duration, float to) => throw new NotImplementedException();
}

public sealed class ColorTween : Tween
{
    public Color From { get; set; }
    public Color To { get; set; }

    public static ColorTween Begin(SceneObject target, float duration, Color to) => throw new NotImplementedException();
}

public sealed class PositionTween : Tween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }

    public static PositionTween Begin(SceneObject target, float duration, Vector3 to) => throw new NotImplementedException();
}

public sealed class RotationTween : Tween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }

    public static RotationTween Begin(SceneObject target, float duration, Vector3 to) => throw new NotImplementedException();
}

public sealed class ScaleTween : Tween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }

    public static ScaleTween Begin(SceneObject target, float duration, Vector3 to) => throw new NotImplementedException();
}

public sealed class SizeTween : Tween
{
    public Vector2 From { get; set; }
    public Vector2 To { get; set; }

    public static SizeTween Begin(SceneObject target, float duration, Vector2 to) => throw new NotImplementedException();
}
