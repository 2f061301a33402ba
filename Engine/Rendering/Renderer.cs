namespace Engine;

/// <summary>Something that cameras draw. Reading <see cref="Material"/> or <see cref="Materials"/> gives this renderer its own copies.</summary>
public abstract class Renderer : SceneComponent
{
    public Material? SharedMaterial { get; set; }
    public Material? Material { get; set; }
    public Material[] SharedMaterials { get; set; } = [];
    public Material[] Materials { get; set; } = [];
    public bool CastsShadows { get; set; } = true;
    public bool ReceivesShadows { get; set; } = true;
    public virtual Bounds Bounds => throw new NotImplementedException();

    /// <summary>Whether a camera drew it in the last frame; true until the first one has been drawn, and always true without a window.</summary>
    public bool WasSeen { get; internal set; } = true;

    public void ReadValues(MaterialValues into) => throw new NotImplementedException();

    public void WriteValues(MaterialValues values) => throw new NotImplementedException();
}

public sealed class MeshRenderer : Renderer
{
    public Mesh? Mesh { get; set; }
}

/// <summary>Shows the child "near" up to the switch distance and the child "far" beyond it.</summary>
public sealed class LodGroup : SceneComponent
{
    public float SwitchDistance { get; set; }
}
