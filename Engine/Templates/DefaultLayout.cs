/*
 * Produces a value for a component's field that its template leaves unfilled. Make gives asset
 * fields a simple asset and no node; for other types it writes a line of template text from the
 * table of nodes, has the builder add it below the component's object and picks the value from the
 * new node. FindClass first settles which class can be created for the field's type. The count of
 * rows is kept per parent across calls, so that widgets added to the same parent do not cover each
 * other.
 */
namespace Engine;

/// <summary>Makes what a component needs and its template lacks: a plain widget, object or asset of the field's type.</summary>
internal sealed class DefaultLayout(TemplateBuilder builder)
{
    const int RowHeight = 40;

    // The first whose class fits gives the node; the name and the place in the column are put in.
    static readonly (Type Class, string Node)[] nodes =
    [
        (typeof(UILabel), "label {0} size=200x32 text={0}"),
        (typeof(UISprite), "sprite {0} size=32x32 image=button mode=sliced"),
        (typeof(UITexture), "texture {0} size=64x32"),
        (typeof(UIWidget), "group {0} size=200x32"),
        (typeof(UIPanel), "panel {0}"),
        (typeof(UIButton), "button {0} size=200x32 image=button mode=sliced"),
        (typeof(UIToggle), "toggle {0} size=200x32 image=button mode=sliced"),
        (typeof(UIScrollBar), "scrollbar {0} size=200x12"),
        (typeof(UISlider), "slider {0} size=200x12"),
        (typeof(UIProgressBar), "bar {0} size=200x12"),
        (typeof(UITextField), "input {0} size=200x32 image=button mode=sliced"),
        (typeof(UIDropDown), "dropdown {0} size=200x32 image=button mode=sliced"),
        (typeof(UIScrollView), "scroll {0} size=400x200 list=grid"),
        (typeof(UITable), "table {0}"),
        (typeof(UIGrid), "grid {0}"),
        (typeof(ParticleEmitter), "emitter {0} still"),
        (typeof(MeshRenderer), "mesh {0}"),
        (typeof(Camera), "camera {0} off"),
    ];

    /// <summary>
    /// Compared for exact equality with the field's type, so a class derived from one of these
    /// bases is not replaced through this table.
    /// </summary>
    static readonly (Type Base, Type Class)[] plainClasses =
        [(typeof(UIArea), typeof(UIWidget)), (typeof(UILayout), typeof(UIGrid)), (typeof(Renderer), typeof(MeshRenderer)),
            (typeof(Collider), typeof(BoxCollider)), (typeof(Tween), typeof(AlphaTween))];

    /// <summary>
    /// How many widgets each parent was given. The count is raised before it is used, so the first
    /// stands at y -40 and the second at -80.
    /// </summary>
    readonly Dictionary<SceneObject, int> rows = [];

    /// <summary>The value for the field, and the node that was added for it.</summary>
    public object? Make(SceneComponent component, TemplateField field, out SceneObject? node)
    {
        node = null;
        if (typeof(Asset).IsAssignableFrom(field.Type))
            return field.Type == typeof(Clip) ? MakeClip(component, field.Name) : MakeAsset(field);
        Type? wanted = field.Type == typeof(SceneObject) || field.Type == typeof(Transform) ? null : FindClass(field.Type);
        // No class could be found for the type: the field gets no value and no node is added.
        if (wanted == null && field.Type != typeof(SceneObject) && field.Type != typeof(Transform))
            return null;
        // A field "m_title" gives a node named "title".
        string name = field.Info.Name.StartsWith("m_") ? field.Info.Name[2..] : field.Info.Name;
        (Type? known, string text) = Array.Find(nodes, entry => entry.Class.IsAssignableFrom(wanted));
        // Without a fitting entry, as for a plain SceneObject or Transform, Find returns an empty
        // pair and the node becomes a group.
        text = string.Format(text ?? "group {0}", name);
        SceneObject parent = component.SceneObject;
        if (parent.GetComponentInParent<UIArea>(true) != null)
            text += $" pos=0,{-RowHeight * (rows[parent] = rows.GetValueOrDefault(parent) + 1)}";
        // Rows are copied by their list and never shown themselves.
        if (name.EndsWith("template", StringComparison.OrdinalIgnoreCase))
            text += " off";
        // The class is named only if the entry does not already create exactly it. A class derived
        // from UIButton gets the button's line with its own full name behind it; a class without
        // an entry gets a group with its name.
        if (wanted != null && wanted != known)
            text += $" : {wanted.FullName}";
        node = builder.AddLine(parent, new("default layout", 0, "", [], []), text);
        return TemplateBinder.Pick(node, field.Type);
    }

    static Type? FindClass(Type type)
    {
        // Asked before the abstract test, so a listed base is replaced even if it could be created
        // itself.
        if (Array.Find(plainClasses, entry => entry.Base == type).Class is { } plain)
            return plain;
        if (!type.IsAbstract)
            return type;
        // Sorted by full name, so the choice does not depend on the order in which assemblies were
        // loaded.
        return ComponentTypes.All.Where(type.IsAssignableFrom).OrderBy(found => found.FullName, StringComparer.Ordinal).FirstOrDefault();
    }

    /// <summary>An empty one; a player knows all clips that a component asks it for.</summary>
    static Clip MakeClip(SceneComponent component, string name)
    {
        var clip = new Clip(name, 0, ClipWrap.Once);
        ClipPlayer? player = component.GetComponentInChildren<ClipPlayer>(true);
        // Registered under the same name as the field, so the player can find it by that name.
        // Without a player the clip is only returned.
        if (player != null)
            player.AddClips([(name, clip)]);
        return clip;
    }

    static object? MakeAsset(TemplateField field)
    {
        if (field.Type == typeof(Material))
            return EngineHost.Current.StorageSystem.Load("plain", typeof(Material));
        if (field.Type == typeof(SpriteAtlas))
            return new SpriteAtlas(field.Info.Name);
        // Asked in this direction, the test also accepts fields of a base class of Texture2D. The
        // texture is a single white pixel.
        if (field.Type.IsAssignableFrom(typeof(Texture2D)))
            return new Texture2D(1, 1, [new(255, 255, 255)]);
        if (field.Type == typeof(FontFace))
            return FontFace.Default;
        return field.Type == typeof(Mesh) ? new Mesh(field.Info.Name) : null;
    }
}
