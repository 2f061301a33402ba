namespace Engine;

/// <summary>Helpers for objects of the interface.</summary>
public static class LoomTools
{
    public static Rect SafeArea => Display.SafeArea;
    public static bool Simulate_X => false;
    public static float Simulate_iPhoneXScale => Simulate_X ? 0.89162564f : 1;

    /// <summary>A copy below the parent, with the template's name and the parent's layer.</summary>
    public static SceneObject? AddChild(SceneObject? parent, SceneObject? template) => throw new NotImplementedException();

    /// <summary>A copy below the parent that keeps a copy's name and its own layer.</summary>
    public static SceneObject AddChild(Transform parent, SceneObject template) => throw new NotImplementedException();

    /// <summary>A copy below the parent, with the template's name and layer.</summary>
    public static SceneObject? AddChildWithoutLayerChange(SceneObject? parent, SceneObject? template) => throw new NotImplementedException();

    public static T AddChild<T>(SceneObject parent) where T : SceneComponent => throw new NotImplementedException();

    public static T? FindInParents<T>(SceneObject target) where T : class => throw new NotImplementedException();

    public static SceneObject GetRoot(SceneObject target) => throw new NotImplementedException();

    public static bool GetActive(SceneComponent? component) => throw new NotImplementedException();

    public static bool IsChild(Transform parent, Transform child) => throw new NotImplementedException();

    public static void SetActive(SceneObject target, bool active) => throw new NotImplementedException();

    public static void SetLayer(SceneObject target, int layer) => throw new NotImplementedException();

    public static void SetChildLayer(Transform target, int layer) => throw new NotImplementedException();

    /// <summary>Deactivates and detaches first, so that the object is gone from grids and screen at once.</summary>
    public static void Destroy(EngineObject? target) => throw new NotImplementedException();

    public static Color ParseColor(string text, int offset) => throw new NotImplementedException();

    public static void SCUpdateWidgetCollider(Transform content, BoxCollider? box, bool considerInactive) => throw new NotImplementedException();

    public static int GetInitAdaptiveWidth() => throw new NotImplementedException();

    public static float GetBgScale() => throw new NotImplementedException();

    public static bool IsPadRatio() => throw new NotImplementedException();

    /// <summary>The middles of the camera's left, top, right and bottom side.</summary>
    public static Vector3[] GetSides(Camera camera, float depth, Transform? relativeTo, bool showInSafeArea) => throw new NotImplementedException();
}
