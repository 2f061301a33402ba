namespace Engine;

/// <summary>Something that cameras draw. Reading <see cref="Material"/> or <see cref="Materials"/> gives this renderer its own copies.</summary>
public abstract class Renderer : SceneComponent
{
    [Setting] Material[] materials = [];
    bool ownsMaterials;
    UIPanel? panel;
    bool panelIsKnown;

    public Material? SharedMaterial
    {
        get => materials.Length > 0 ? materials[0] : null;
        set
        {
            if (value != null && materials.Length == 1)
                (materials[0], ownsMaterials) = (value, false);
            else
                SharedMaterials = value == null ? [] : [value];
        }
    }

    public Material? Material
    {
        get
        {
            OwnMaterials();
            return SharedMaterial;
        }
        set
        {
            SharedMaterial = value;
            ownsMaterials = true;
        }
    }

    /// <summary>The mesh is drawn once with each of them.</summary>
    public Material[] SharedMaterials
    {
        get => [.. materials];
        set
        {
            materials = [.. value];
            ownsMaterials = false;
        }
    }

    public Material[] Materials
    {
        get
        {
            OwnMaterials();
            return SharedMaterials;
        }
        set
        {
            SharedMaterials = value;
            ownsMaterials = true;
        }
    }

    public bool CastsShadows { get; set; } = true;
    public bool ReceivesShadows { get; set; } = true;

    /// <summary>In the world.</summary>
    public virtual Bounds Bounds => new(Transform.Position, Vector3.Zero);

    /// <summary>Whether a camera drew it in the last frame; false while it is hidden, true from when it is shown until a frame has been drawn.</summary>
    public bool WasSeen { get; internal set; }

    /// <summary>The nearest panel above: it draws this renderer at the place of the nearest widget above.</summary>
    internal UIPanel? Panel
    {
        get
        {
            if (!panelIsKnown)
                panel = GetComponentInParent<UIPanel>(true);
            panelIsKnown = true;
            return panel;
        }
    }

    /// <summary>Its own values; without them those of the material count.</summary>
    internal float Alpha { get; set; } = 1;
    internal Color? OwnColor { get; set; }
    internal ReadOnlySpan<Material> DrawnMaterials => materials;

    public void ReadValues(MaterialValues into)
    {
        into.Alpha = Alpha;
        into.Color = OwnColor;
    }

    public void WriteValues(MaterialValues values)
    {
        Alpha = values.Alpha ?? 1;
        OwnColor = values.Color;
    }

    /// <summary>For renderers without a mesh: writes what they show now, into the buffer as it was cleared but for clip and alpha.</summary>
    internal virtual void WriteQuads(QuadBuffer quads, DrawView view)
    {
    }

    internal override void WhenEnabled()
    {
        panelIsKnown = false;
        WasSeen = true;
        EngineHost.Current.RenderSystem.Renderers.Add(this);
    }

    internal override void WhenDisabled()
    {
        WasSeen = false;
        EngineHost.Current.RenderSystem.Renderers.Remove(this);
    }

    internal override void WhenMoved() => panelIsKnown = false;

    void OwnMaterials()
    {
        if (ownsMaterials)
            return;
        SharedMaterials = Array.ConvertAll(materials, material => new Material(material));
        ownsMaterials = true;
    }
}
