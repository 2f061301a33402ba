using System.IO;

namespace Engine;

/// <summary>
/// Shows one template alone: <c>NAME [--shot FILE] [--size 1280x720] [--time 1.5] [--side 2] [--fill 6] [--far 30] [--clip move]</c>.
/// Without a name it lists all. "sprites" shows all drawn pictures, "icons" those of the models, a name with * all models that fit, side
/// by side. Models and effects stand on a piece of ground, parts of the interface at their true size.
/// </summary>
public static class Gallery
{
    /// <summary>Runs the command and gives the program's exit code. <paramref name="register"/> may add templates that the program computes.</summary>
    public static int Run(string[] arguments, Action? register = null)
    {
        var options = new GalleryOptions(arguments);
        if (options.Mistake != null)
        {
            Console.Error.WriteLine(options.Mistake);
            return 1;
        }
        if (options.Name == null)
            return List(register);
        using var host = new EngineHost(new SdlPlatform(options.Name, options.Width, options.Height, isHidden: options.ShotFile != null));
        register?.Invoke();
        bool isWhole = true;
        if (options.Name == GalleryPage.Template)
            Open();
        else
            isWhole = new GalleryStage().Show(options);
        if (options.ShotFile == null)
            host.Run();
        else
            TakeShot(host, options);
        return isWhole ? 0 : 1;
    }

    /// <summary>Opens a page with all templates, which shows the chosen one beside them.</summary>
    public static void Open()
    {
        var stage = new GalleryStage();
        SceneObject.Clone(Templates.Find(GalleryPage.Template)!, stage.Interface, false).GetComponent<GalleryPage>()!.Open(stage);
    }

    static int List(Action? register)
    {
        using EngineHost host = EngineHost.Headless();
        register?.Invoke();
        foreach (IGrouping<string, TemplateSource> kind in Templates.Names.Select(name => host.TemplateSystem.FindSource(name)!)
            .GroupBy(source => source.Kind).OrderBy(kind => kind.Key))
        {
            Console.WriteLine($"{kind.Key}: {kind.Count()}");
            foreach (TemplateSource source in kind)
                Console.WriteLine($"  {source.Name,-36} {source.File}");
        }
        return host.ErrorLines.Count == 0 ? 0 : 1;
    }

    static void TakeShot(EngineHost host, GalleryOptions options)
    {
        const float step = 1f / 60;
        for (float time = 0; time < options.Time; time += step)
            host.Step(MathF.Min(step, options.Time - time));
        File.WriteAllBytes(options.ShotFile!, host.TakePicture().EncodePng());
    }
}
