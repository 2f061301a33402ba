/*
 * Checks that mistakes in templates are reported with their place and with what was expected
 * instead. The theory reads faulty text directly and looks at the exception; the last test starts
 * an engine on a folder of files and sees which mistakes are reported at the start and which only
 * when a template is asked for. Car, Wheel and Marked's neighbours in BindingTests are named in
 * the texts, so renaming their members there breaks cases here.
 */
using Engine;

namespace Engine.Tests;

public sealed class TemplateErrorTests : IDisposable
{
    /// <summary>
    /// Needed although the theory never uses it by name: reading templates works on the running
    /// engine.
    /// </summary>
    readonly EngineHost host = EngineHost.Headless();

    public void Dispose() => host.Dispose();

    /// <summary>Lines are separated by |.</summary>
    [Theory]
    [InlineData("thing a", "text:1", "expected view, part, model, effect or scene, not 'thing'")]
    [InlineData("view a|   group b", "text:2", "two blanks of indent")]
    [InlineData("view a||// a note|    group b", "text:4", "at most 2 blanks")]
    [InlineData("view a|\tgroup b", "text:2", "not tabs")]
    [InlineData("view a|  spirte b", "text:2", "no kind of node 'spirte'")]
    [InlineData("view a|  sprite b iamge=x", "text:2", "sprite has no attribute 'iamge'; expected layer, image,")]
    [InlineData("view a|  group keep", "text:2", "no attribute 'keep' (as a name it stands in quotes)")]
    [InlineData("scene a|  light sun sun", "text:2", "'sun' twice (as a name it stands in quotes)")]
    [InlineData("view a|  sprite b image=x image=y", "text:2", "'image' twice")]
    [InlineData("view a|  sprite b size=big", "text:2", "expected numbers for a Vector2 like 1,2 for 'size', not 'big'")]
    [InlineData("view a|  sprite b color=reddish", "text:2", "expected a colour like e8b64c")]
    [InlineData("view a|  sprite b flip=round", "text:2", "expected none, horizontal, vertical, both for 'flip', not 'round'")]
    [InlineData("view a|  sprite b pos=", "text:2", "a name and a value around '='")]
    [InlineData("view a|  label b text=\"open", "text:2", "closing quote")]
    [InlineData("view a|  sprite b anchor=top to=nowhere", "text:2", "no node 'nowhere' in 'a'")]
    [InlineData("view a|  group b layer=attic", "text:2", "hidden, world")]
    [InlineData("view a|  group b : Nobody", "text:2", "no component class 'Nobody'")]
    [InlineData("view a|  button b click=Car.Take", "text:2", "no Car on 'b' or above it")]
    [InlineData("view a : Car|  button b click=Car.Fly", "text:2", "Car has no method 'Fly'")]
    [InlineData("view a : Car|  button b click=Car.TakeTwo", "text:2", "at most one parameter")]
    [InlineData("view a|  button b click=Car.OnClick : Car", "text:2", "called without a handler already")]
    [InlineData("view a : Car|  + Car wings=2", "text:2", "Car takes no 'wings' from templates; expected m_caption")]
    [InlineData("view a : Car|  + Car speed=fast", "text:2", "expected a number, not 'fast'")]
    [InlineData("view a : Car|  + Car caption=b|  group b", "text:2", "'b' has no UILabel")]
    [InlineData("view a : Car|  + Car|    wheels colour=2", "text:3", "Wheel has no field 'colour'")]
    [InlineData("view a|  + BoxCollider layers=1", "text:2", "BoxCollider takes no 'layers'")]
    [InlineData("model a|  use a_ghost", "text:2", "no template 'a_ghost'")]
    [InlineData("model creator_exhaust|  use creator_exhaust", "text:2", "inside itself")]
    [InlineData("model a|  box size=1,1,1", "text:2", "has to stand below a mesh")]
    [InlineData("model a|  mesh b|    box size=1,1,1 repeat=x", "text:3", "4:0.2,0,0 for 'repeat'")]
    [InlineData("model a|  mesh b|    prism points=0,0;1,1", "text:3", "at least three points")]
    [InlineData("model a|  mesh b|    use a_ghost", "text:3", "no template 'a_ghost' with shapes")]
    [InlineData("model a like=a_ghost", "text:1", "no template 'a_ghost' to be like")]
    [InlineData("model a|  emitter b shape=cube:1", "text:2", "dot, ball, dome")]
    [InlineData("view a|  sprite b image=a_ghost", "text:2", "no sprite 'a_ghost'")]
    [InlineData("model a|  emitter b sprite=a_ghost", "text:2", "no sprite 'a_ghost'")]
    [InlineData("model a : Car|  clip b 1|    event 0 Fly", "text:3", "a method 'Fly'")]
    [InlineData("model a|  group b|  clip c 1|    b.alpha 0:1", "text:4", "'b' has no alpha")]
    [InlineData("model a|  mesh b|    cylinder sides=0", "text:3", "at least three sides")]
    [InlineData("view a|  input b|    sprite label", "text:2", "a label as the node 'label'")]
    [InlineData("view a|  group b : Unmakeable", "text:2", "out of order")]
    [InlineData("model a|  clip b long", "text:2", "seconds and once, loop, pingpong or hold")]
    [InlineData("model a|  clip b 1|    nothing.pos.x 0:0", "text:3", "no node 'nothing' below 'a'")]
    [InlineData("model a|  clip b 1|    pos.w 0:0", "text:3", "at the end of 'pos.w'")]
    [InlineData("model a|  clip b 1|    pos.x 0:0 2:1", "text:3", "a time from 0 to 1, not '2:1'")]
    [InlineData("model a|  clip b 1|    pos.x 0.5:0 0.5:1", "text:3", "rising times")]
    [InlineData("model a|  clip b 1|    event 3 Land", "text:3", "a time from 0 to 1 and a method")]
    [InlineData("model a|  clip b 1|  clip b 2", "text:3", "a clip 'b' already")]
    [InlineData("view a|  tween fade", "text:2", "alpha, color, move, turn, scale or size after 'tween'")]
    public void A_mistake_gives_its_line_and_what_was_expected(string text, string place, string expected)
    {
        // Throws accepts this exact type only, so errors from parsing numbers, finding methods or
        // running a component's constructor all have to arrive as a TemplateException. As |
        // becomes a line break, the texts themselves can't contain one.
        TemplateException error = Assert.Throws<TemplateException>(() => Templates.Read(text.Replace('|', '\n')));
        Assert.StartsWith(place + ": ", error.Message);
        // Compares a piece of the message only, so the words around it may change; the pieces in
        // the table may not.
        Assert.Contains(expected, error.Message);
    }

    [Fact]
    public void Files_of_one_folder_share_their_names()
    {
        string folder = System.IO.Directory.CreateTempSubdirectory().FullName;
        System.IO.File.WriteAllText(System.IO.Path.Combine(folder, "a.view"), "// first\nmodel one\n  group part\n\nmodel two\n  use one\n  grup part\n");
        System.IO.File.WriteAllText(System.IO.Path.Combine(folder, "b.view"), "\nmodel one\n");
        // Ends the engine of this test class before another is started on the folder. The test
        // runner calls Dispose again afterwards, so the host has to bear being disposed twice.
        host.Dispose();
        using var other = new EngineHost(new HeadlessPlatform(100, 100), folder);

        // "two" is listed although its body is faulty: the names are known before the bodies are
        // read.
        Assert.Equal(["one", "two"], Templates.Names);
        // Exactly one error at the start, the doubled name. The fault in "two" must not be
        // reported yet.
        Assert.Contains("b.view:2: there is a template 'one' in a.view already", Assert.Single(other.ErrorLines));
        // Only the "one" of a.view has a "part", so the first file keeps the name and the second
        // is left out.
        Assert.NotNull(Templates.Find("one")!.Transform.Find("part"));
        // The body is read when the template is first asked for, and the mistake then comes as an
        // exception with file and line.
        Assert.StartsWith("a.view:7: ", Assert.Throws<TemplateException>(() => Templates.Find("two")).Message);
        System.IO.Directory.Delete(folder, true);
    }
}

/// <summary>
/// Serves the case "view a|  group b : Unmakeable": the class is found, but making it fails, and
/// the reason given by the constructor has to be in the message together with the line.
/// </summary>
internal sealed class Unmakeable : SceneComponent
{
    public Unmakeable() => throw new InvalidOperationException("out of order");
}
