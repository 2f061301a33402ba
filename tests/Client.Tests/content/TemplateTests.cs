using Engine;

namespace Client.Tests.content;

[Collection("engine")]
public class TemplateTests
{
    /// <summary>Several mistakes are told at once. Windows and scenes need a running game to start: the walks see to that.</summary>
    [Fact]
    public void Every_template_binds()
    {
        System.Reflection.Assembly.Load("Client");
        using var host = EngineHost.Headless();
        var mistakes = new List<string>();
        foreach (string name in Templates.Names)
            try
            {
                Templates.Find(name);
            }
            catch (TemplateException error)
            {
                mistakes.Add(error.Message);
            }
        mistakes.AddRange(host.ErrorLines);
        Assert.True(mistakes.Count == 0, string.Join("\n", mistakes));
    }
}
