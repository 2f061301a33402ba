using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Draws all cameras in order of depth and sets <see cref="Renderer.WasSeen"/>.</summary>
internal sealed class RenderSystem
{
    const int GroupLife = 600, UsualRenderers = 8192;

    readonly EngineHost host;
    readonly IPlatform platform;
    readonly List<Camera> sorted = [];
    readonly Dictionary<(Mesh, Material), MeshGroup> groups = [];
    readonly DrawList list;
    readonly ShadowMap shadows;
    readonly Stack<DrawView> freeViews = [];
    readonly DrawView flatView = new();
    Camera[] cameras = [];
    DrawView? view;
    RenderTarget? world, depthMap;
    bool isWorldDrawn;

    public RenderSystem(EngineHost host)
    {
        this.host = host;
        platform = host.Platform;
        Copies = new(platform);
        list = new(host);
        shadows = new(platform, this);
        Shaders = new(host.ContentFolder);
        RenderSettings.Reset();
    }

    /// <summary>All that are active and enabled, in the order in which they became so.</summary>
    public ActiveList<Camera> Cameras { get; } = new();
    public ActiveList<Renderer> Renderers { get; } = new(UsualRenderers);
    public ActiveList<Light> Lights { get; } = new();
    public ActiveList<LodGroup> LodGroups { get; } = new();
    public ShaderLibrary Shaders { get; }
    public AssetCopies Copies { get; }
    public List<RenderTarget> FreeTargets { get; } = [];

    /// <summary>The frame is a picture to be kept, which may take its time.</summary>
    public bool IsStill { get; set; }

    /// <summary>Software draws: edges stay rough, and boxes throw the shadows of models.</summary>
    public bool IsFrugal => platform.DrawsBySoftware && !IsStill;

    /// <summary>When software draws, copying the whole picture costs as much as the ground in it.</summary>
    bool DrawsWorldDirectly => IsFrugal && Display.RenderScale >= 1;

    /// <summary>For whoever draws now: filled, drawn by <see cref="DrawQuads"/>, and empty again.</summary>
    public QuadBuffer Quads { get; } = new();

    /// <summary>What the present camera sees of the renderers that stand under panels; widgets draw them by <see cref="DrawUnderPanel"/>.</summary>
    public List<Renderer> PanelRenderers => list.PanelRenderers;

    /// <summary>Lower depths first; equal ones in the order in which they were enabled. The array stays the same while nothing changes.</summary>
    public Camera[] SortedCameras
    {
        get
        {
            sorted.Clear();
            foreach (Camera camera in Cameras)
            {
                int place = sorted.Count;
                while (place > 0 && sorted[place - 1].Depth > camera.Depth)
                    place--;
                sorted.Insert(place, camera);
            }
            if (!CollectionsMarshal.AsSpan(sorted).SequenceEqual(cameras))
                cameras = sorted.ToArray();
            return cameras;
        }
    }

    public Camera? InterfaceCamera
    {
        get
        {
            int layers = 0;
            foreach (UIRoot root in host.WidgetSystem.Roots)
                layers |= 1 << root.SceneObject.Layer;
            return FindFlatCamera(layers);
        }
    }

    /// <summary>The first orthographic camera that draws one of the layers.</summary>
    public Camera? FindFlatCamera(int layers)
    {
        foreach (Camera camera in Cameras)
            if (camera.Orthographic && (camera.CullingMask & layers) != 0)
                return camera;
        return null;
    }

    /// <summary>
    /// The world is drawn into a target of its own, which may have fewer pixels or smoothed edges; the interface goes
    /// over its copy in the window.
    /// </summary>
    public void DrawFrame()
    {
        view = null;
        Quads.Clear();
        foreach (Renderer renderer in Renderers)
            renderer.WasSeen = platform is HeadlessPlatform;
        Camera[] cameras = SortedCameras;
        ChooseDetails(cameras);
        Camera? front = InterfaceCamera;
        bool isWorldOpen = true;
        isWorldDrawn = false;
        foreach (Camera camera in cameras)
        {
            if (!camera.IsActiveAndEnabled)
                continue;
            if (isWorldOpen && ReferenceEquals(camera, front))
            {
                ShowWorld();
                isWorldOpen = false;
            }
            if (camera.Target != null)
                Draw(camera, camera.Target.Handle, camera.PixelArea);
            else if (isWorldOpen)
                DrawWorld(camera);
            else
                Draw(camera, 0, camera.PixelArea);
        }
        if (isWorldOpen)
            ShowWorld();
        if (Clock.Frame % GroupLife == 0)
            DropGroups(GroupLife);
    }

    /// <summary>Gives up what is only kept because later frames may need it again.</summary>
    public void LetGo()
    {
        FreeTargets.Clear();
        DropGroups(0);
    }

    /// <summary>In the place of <see cref="DrawFrame"/> when nobody looks: only finds what the cameras would see.</summary>
    public void SkipFrame()
    {
        foreach (Renderer renderer in Renderers)
            renderer.WasSeen = false;
        foreach (Camera camera in SortedCameras)
        {
            var frustum = new Frustum(camera.ViewProjection);
            foreach (Renderer renderer in Renderers)
                if (!renderer.WasSeen && (camera.CullingMask >> renderer.SceneObject.Layer & 1) != 0)
                    renderer.WasSeen = frustum.Sees(renderer.Bounds);
        }
    }

    public void Draw(Camera camera, int target, RectInt area)
    {
        DrawView? outer = view;
        view = freeViews.TryPop(out DrawView? free) ? free : new();
        Prepare(view, camera, target, area);
        list.Collect(camera, view);
        ShaderVariant shadowing = camera.Orthographic ? ShaderVariant.None : shadows.Draw(camera, view, list);
        platform.SetView(view);
        if (camera.Clear != CameraClear.Nothing)
            platform.Clear(camera.Clear == CameraClear.ColorAndDepth ? camera.ClearColor : null);
        list.DrawSolid(shadowing);
        if (camera.WritesDepthTexture && !IsFrugal)
            CopyDepth(view);
        list.DrawSeeThrough(shadowing);
        host.WidgetSystem.Draw(camera);
        DrawQuads();
        host.CameraRendered(camera);
        freeViews.Push(view);
        view = outer;
        if (outer != null)
            platform.SetView(outer);
    }

    /// <summary>Draws what <see cref="Quads"/> holds, in order, and empties it.</summary>
    public void DrawQuads()
    {
        for (int run = 0; run < Quads.RunCount; run++)
        {
            ReadOnlySpan<DrawVertex> quads = Quads.Read(run, out Texture texture, out Material? material, out bool isClipped);
            if (material == null)
                material = Shaders.FindMaterial("widget")!;
            ShaderVariant variant = ShaderVariant.Textured | (isClipped ? ShaderVariant.Clipped : 0);
            for (int pass = 0; pass < material.PassCount; pass++)
                platform.Draw(new() { Material = material, Pass = pass, Texture = texture, Quads = quads, Variant = variant });
        }
        Quads.Clear();
    }

    /// <summary>Draws renderers that stand under a panel between its widgets, in front of those drawn before and behind those drawn after.</summary>
    public void DrawUnderPanel(List<Renderer> group, in ClipEdges clip)
    {
        DrawQuads();
        platform.Clear(null);
        list.DrawGroup(group, clip, view!);
        platform.Clear(null);
    }

    /// <summary>The view of the camera that draws now; only inside <c>OnCameraRendered</c> and what draws widgets and effects.</summary>
    public DrawView CurrentView => view ?? throw new InvalidOperationException("Lines can be drawn only inside OnCameraRendered.");

    /// <summary>From here on points are pixels of the present view, until <see cref="EndPixels"/>.</summary>
    public void BeginPixels()
    {
        RectInt area = CurrentView.Viewport;
        BeginFlat(CurrentView.Target, area, new(2f / area.Width, 0, 0, 0, 0, 2f / area.Height, 0, 0, 0, 0, 1, 0, -1, -1, 0, 1));
    }

    public void EndPixels()
    {
        if (view != null)
            platform.SetView(view);
    }

    /// <summary>From here on points run from −1 to 1 over the whole target.</summary>
    public void BeginPicture(int target, int width, int height) => BeginFlat(target, new(0, 0, width, height), Matrix4x4.Identity);

    /// <summary>As the other, over what the present camera draws into, or the window.</summary>
    public void BeginPicture()
    {
        if (view != null)
            BeginFlat(view.Target, view.Viewport, Matrix4x4.Identity);
        else
            BeginPicture(0, (int)platform.PixelSize.X, (int)platform.PixelSize.Y);
    }

    public MeshGroup GroupOf(Mesh mesh, Material material)
    {
        if (!groups.TryGetValue((mesh, material), out MeshGroup? group))
            groups[(mesh, material)] = group = new(mesh, material);
        return group;
    }

    void BeginFlat(int target, RectInt area, Matrix4x4 matrix)
    {
        flatView.Target = target;
        flatView.Viewport = area;
        flatView.Constants.ViewProjection = matrix;
        flatView.Constants.Size = new(area.Width, area.Height, 0, 1);
        platform.SetView(flatView);
    }

    void DrawWorld(Camera camera)
    {
        isWorldDrawn = true;
        if (DrawsWorldDirectly)
        {
            Draw(camera, 0, camera.PixelArea);
            return;
        }
        Vector2 size = Vector2.Max(platform.PixelSize * Math.Clamp(Display.RenderScale, 0.1f, 1), Vector2.One);
        int samples = IsFrugal ? 0 : RenderSettings.Samples;
        if (world == null || world.Width != (int)size.X || world.Height != (int)size.Y || world.Samples != samples)
        {
            SceneObject.DestroyNow(world);
            world = new((int)size.X, (int)size.Y, samples);
        }
        Draw(camera, world.Handle, camera.AreaWithin(new(world.Width, world.Height)));
    }

    void ShowWorld()
    {
        if (isWorldDrawn && DrawsWorldDirectly)
            return;
        if (isWorldDrawn)
        {
            platform.Copy(world!.Handle, 0);
            return;
        }
        BeginPicture();
        platform.Clear(Color.Black);
    }

    void Prepare(DrawView view, Camera camera, int target, RectInt area)
    {
        Transform place = camera.Transform;
        view.Target = target;
        view.Viewport = area;
        view.Right = place.Right;
        view.Up = place.Up;
        view.Forward = place.Forward;
        view.IsOrthographic = camera.Orthographic;
        view.ShadowMap = view.DepthMap = 0;
        ref ViewConstants constants = ref view.Constants;
        constants.ViewProjection = camera.ViewProjection;
        constants.Eye = new(place.Position, Clock.Time);
        constants.Size = new(area.Width, area.Height, camera.Near, camera.Far);
        Lighting.Fill(ref constants, Lights);
    }

    void CopyDepth(DrawView view)
    {
        RectInt area = view.Viewport;
        if (depthMap == null || depthMap.Width != area.Width || depthMap.Height != area.Height)
        {
            SceneObject.DestroyNow(depthMap);
            depthMap = RenderTarget.DepthOnly(area.Width, area.Height);
        }
        platform.CopyDepth(depthMap.Handle);
        view.DepthMap = depthMap.Handle;
        platform.SetView(view);
    }

    void ChooseDetails(Camera[] cameras)
    {
        if (LodGroups.Count == 0)
            return;
        Camera? eye = Array.Find(cameras, camera => !camera.Orthographic && camera.Target == null);
        if (eye != null)
            foreach (LodGroup group in LodGroups)
                group.Choose(eye.Transform.Position);
    }

    /// <summary>Those that nobody has drawn in so many frames.</summary>
    void DropGroups(int life)
    {
        foreach (((Mesh, Material) key, MeshGroup group) in groups)
        {
            if (group.LastUse > Clock.Frame - life)
                continue;
            group.IsDropped = true;
            groups.Remove(key);
        }
    }
}
