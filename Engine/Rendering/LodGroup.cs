namespace Engine;

/// <summary>Shows the child "near" up to the switch distance and the child "far" beyond it.</summary>
public sealed class LodGroup : SceneComponent
{
    public float SwitchDistance { get; set; }

    internal override void WhenEnabled() => EngineHost.Current.RenderSystem.LodGroups.Add(this);

    internal override void WhenDisabled() => EngineHost.Current.RenderSystem.LodGroups.Remove(this);

    internal void Choose(Vector3 eye)
    {
        bool isFar = Vector3.Distance(Transform.Position, eye) > SwitchDistance;
        foreach (Transform child in Transform)
            if (child.Name is "near" or "far" && child.SceneObject.ActiveSelf != (child.Name == "far" == isFar))
                child.SceneObject.SetActive(!child.SceneObject.ActiveSelf);
    }
}
