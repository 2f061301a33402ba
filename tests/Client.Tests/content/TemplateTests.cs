using Engine;

namespace Client.Tests.content;

[Collection("engine")]
public class TemplateTests
{
    /// <summary>Several mistakes are told at once.</summary>
    [Fact]
    public void Every_template_binds_and_starts()
    {
        System.Reflection.Assembly.Load("Client");
        using EngineHost host = EngineHost.Headless();
        var mistakes = new List<string>();
        foreach (string name in Templates.Names)
            try
            {
                SceneObject shown = SceneObject.Clone(Templates.Find(name)!);
                host.Step();
                SceneObject.DestroyNow(shown);
            }
            catch (TemplateException error)
            {
                mistakes.Add(error.Message);
            }
        mistakes.AddRange(host.ErrorLines);
        Assert.True(mistakes.Count == 0, string.Join("\n", mistakes));
    }
}
