/*
 * Checks how template text fills the [FromTemplate] fields of components, what is generated for a
 * field that finds nothing, and how event handlers find their component. Most of it is the table
 * of cases: Fields_take sends a case's lines through Read, which puts them below a root of class
 * Car, and compares what the case's delegate reads from that Car with the expected value. The
 * other tests build Garage, Door and Car pages and look at the resulting tree. Templates is static
 * and works on the engine that is running, so the host field has to exist before a test reads a
 * template.
 */
using Engine;

namespace Engine.Tests;

public interface IMarked;

public sealed class Marked : SceneComponent, IMarked;

public sealed class Wheel
{
    public string Name = "";
    /// <summary>
    /// A property with a starting value, to show that records take properties as well as fields and
    /// keep what the template leaves out: "wheels name=b" has to give "b7".
    /// </summary>
    public int Size { get; set; } = 7;
    public Transform? Place;
    public Wheel? Spare;
}

public sealed class Car : SceneComponent
{
    /// <summary>
    /// The prefix m_ is dropped for the search, so "caption" is both the attribute and the node's
    /// name. Optional means that the field stays null when nothing fits and that nothing is
    /// generated for it.
    /// </summary>
    [FromTemplate(Optional = true)] public UILabel? m_caption;
    [FromTemplate(Optional = true)] public SceneObject? Body;
    /// <summary>
    /// Name takes the place of the field's own name: with the nodes "motor" and "engine" both
    /// present, "engine" has to win.
    /// </summary>
    [FromTemplate(Optional = true, Name = "m_engine")] public Transform? Motor;
    [FromTemplate] public Transform[] m_doors = null!;
    [FromTemplate] public List<UILabel> Signs = [];
    [FromTemplate(Optional = true)] public Clip? m_clipDrive;
    /// <summary>
    /// An interface is matched by the class of the components below. One match is taken; two leave
    /// the field null, since neither is preferred.
    /// </summary>
    [FromTemplate(Optional = true)] public IMarked? Mark;
    [FromTemplate(Optional = true)] public BoxCollider? Shell;
    [FromTemplate(Optional = true)] public Garage? Garage;
    /// <summary>
    /// The initialiser is the default: a template that names no value must leave 1.5 here, although
    /// the field is not optional.
    /// </summary>
    [FromTemplate] public float m_speed = 1.5f;
    [FromTemplate] public string Text = "plain";
    [FromTemplate] public Color Paint = Color.Red;
    [FromTemplate] public UIPivot Seat = UIPivot.Left;
    [FromTemplate] public FloatRange Range = new(1, 2);
    [FromTemplate] public Wheel Steering = new();
    [FromTemplate] public List<Wheel> Wheels = [];

    /// <summary>
    /// Handlers append to this one string, so it tells which of them ran, in which order and with
    /// what argument.
    /// </summary>
    public string Heard = "";

    void Take(SceneObject node) => Heard += node.Name;

    void TakeValue(bool value) => Heard += value;

    void TakeNothing() => Heard += "!";

    /// <summary>
    /// The name matters: TemplateErrorTests expects a click handler that points here to be refused,
    /// because the method is "called without a handler already".
    /// </summary>
    void OnClick() => Heard += "?";

    /// <summary>
    /// Has two parameters so that a template naming it as a handler is refused; a handler may have
    /// at most one.
    /// </summary>
    void TakeTwo(int one, int two) => Heard += one + two;
}

public sealed class Garage : SceneComponent
{
    [FromTemplate] public UILabel m_sign = null!;
    [FromTemplate] public Door m_door = null!;
    /// <summary>
    /// Not optional, so a plain object is generated when the template has none, and it has to come
    /// out inactive.
    /// </summary>
    [FromTemplate] public SceneObject rowTemplate = null!;
    [FromTemplate] public Car[] cars = null!;
}

public sealed class Door : SceneComponent
{
    [FromTemplate] public UIButton m_handle = null!;
    /// <summary>
    /// Points back up to the page. The search therefore has to look above the Door too, and must
    /// not generate a second Garage.
    /// </summary>
    [FromTemplate] public Garage m_garage = null!;
    [FromTemplate] public ClipPlayer m_player = null!;
    [FromTemplate] public Clip m_clipOpen = null!;
}

public sealed class BindingTests : IDisposable
{
    /// <summary>
    /// The | in the lines parts them, and two blanks more mean one level deeper. In "a path given"
    /// two nodes are called "part", and body=b/part must take the one below b, hence scale 2. In
    /// "numbered nodes" the order comes from the numbers and not from the text, and the count ends
    /// at the first gap: doors1, doors0, doors3 give "doors0 doors1".
    /// </summary>
    static readonly Dictionary<string, (string Lines, Func<Car, object?> Read, object? Expected)> cases = new()
    {
        ["a value given"] = ("+ Car speed=3", car => car.m_speed, 3f),
        ["texts, colours, words, ranges"] = ("+ Car text=\"two \\\"words\\\"\" paint=00ff0080 seat=top-right range=0.5",
            car => (car.Text, car.Paint.ToHex(), car.Seat, car.Range), ("two \"words\"", "00ff0080", UIPivot.TopRight, new FloatRange(0.5f, 0.5f))),
        ["no value given"] = ("", car => (car.m_speed, car.Text, car.Paint, car.Seat), (1.5f, "plain", Color.Red, UIPivot.Left)),
        ["a node given"] = ("+ Car caption=other|label caption|label other", car => car.m_caption!.Name, "other"),
        ["a path given"] = ("+ Car body=b/part|group a|  group part scale=1|group b|  group part scale=2", car => car.Body!.Transform.LocalScale.X, 2f),
        ["nodes given"] = ("+ Car doors=left;right|group left|group right", car => string.Join(' ', car.m_doors.Select(door => door.Name)), "left right"),
        ["another template given"] = ("+ Car body=@ui_price", car => car.Body!.Name, "ui_price"),
        ["the name, nearest first"] = ("group deep|  label Caption font=10|label caption font=20", car => car.m_caption!.FontSize, 20),
        ["the name, where the type fits"] = ("group caption|group deep|  label caption font=10", car => car.m_caption!.FontSize, 10),
        ["a name of its own"] = ("group motor|group engine", car => car.Motor!.Name, "engine"),
        ["numbered nodes"] = ("group doors1 |group doors0|group doors3", car => string.Join(' ', car.m_doors.Select(door => door.Name)), "doors0 doors1"),
        ["children of the name"] = ("group signs|  label a|  group b|  label c", car => string.Join(' ', car.Signs.Select(sign => sign.Name)), "a c"),
        ["nothing for a list"] = ("", car => car.m_doors.Length + car.Signs.Count, 0),
        ["a clip without its prefix"] = ("clip drive 2 loop", car => car.m_clipDrive!.Length, 2f),
        ["a clip with its prefix"] = ("clip clipDrive 3 loop", car => car.m_clipDrive!.Length, 3f),
        ["the only one of a class below"] = ("group a|  group b : Marked", car => ((SceneComponent)car.Mark!).Name, "b"),
        ["two of a class below"] = ("group a : Marked|group b : Marked", car => car.Mark, null),
        ["a part of the own object"] = ("+ BoxCollider size=1,2,3|collider other", car => car.Shell!.Size.Y, 2f),
        ["a record"] = ("+ Car|  steering name=main place=post|    spare size=2|group post",
            car => (car.Steering.Name, car.Steering.Size, car.Steering.Place!.Name, car.Steering.Spare!.Size), ("main", 7, "post", 2)),
        ["a list of records"] =
            ("+ Car|  wheels name=a size=1|  wheels name=b", car => string.Join(' ', car.Wheels.Select(wheel => wheel.Name + wheel.Size)), "a1 b7"),
        ["a node that stands above"] = ("+ Car body=root", car => car.Body!.Name, "root"),
    };

    readonly EngineHost host = EngineHost.Headless();

    /// <summary>
    /// Hands out the keys alone; the test looks up the delegate and the expected value by name, so
    /// a new entry in the table is run without further change.
    /// </summary>
    public static TheoryData<string> Cases => new(cases.Keys);

    public void Dispose() => host.Dispose();

    /// <summary>The lines are written one level below the root, with | between them.</summary>
    static SceneObject Read(string root, string lines) =>
        Templates.Read(root + string.Concat(lines.Split('|', StringSplitOptions.RemoveEmptyEntries).Select(line => "\n  " + line)));

    [Theory, MemberData(nameof(Cases))]
    public void Fields_take(string name)
    {
        (string lines, Func<Car, object?> read, object? expected) = cases[name];
        Car car = Read("model root : Car", lines).GetComponent<Car>()!;
        Assert.Equal(expected, read(car));
        // A right value is not enough: a case also fails if the engine has reported an error on
        // the way.
        Assert.Empty(host.ErrorLines);
    }

    [Fact]
    public void What_a_template_lacks_is_generated_and_listed()
    {
        // The page is cloned, so the checks below also show that references set from the template
        // lead to nodes of the copy.
        SceneObject page = SceneObject.Clone(Read("view page : Garage", "label signs|group shelf : Door"));
        Garage garage = page.GetComponent<Garage>()!;
        Assert.Equal(("sign", "shelf", false), (garage.m_sign.Text, garage.m_door.Name, garage.rowTemplate.ActiveSelf));
        // Generated nodes are set 40 apart downwards: the sign is the first at -40 and rowTemplate
        // the second at -80. The door between them was found as "shelf" and takes up no place.
        Assert.Equal(-40, garage.m_sign.Transform.LocalPosition.Y);
        Assert.Equal(-80, garage.rowTemplate.Transform.LocalPosition.Y);
        Assert.Same(garage, garage.m_door.m_garage);
        Assert.Same(garage.m_door.Transform, garage.m_door.m_handle.Transform.Parent);
        // A list without matches becomes an empty array, neither null nor filled with generated
        // nodes.
        Assert.Empty(garage.cars);
        Assert.Empty(Templates.GeneratedIn("ui_section"));
    }

    [Fact]
    public void A_missing_component_is_generated_with_all_that_it_needs()
    {
        // With no Door in the text, the whole chain has to be generated: the door named after its
        // field, then the handle, player and clip which that new Door requires itself.
        Garage garage = Read("view page : Garage", "").GetComponent<Garage>()!;
        Assert.Equal("door", garage.m_door.Name);
        Assert.NotNull(garage.m_door.m_handle.GetComponent<UISprite>());
        // The clip has to be known to the player under its own name, not merely be set in the
        // field.
        Assert.NotNull(garage.m_door.m_player[garage.m_door.m_clipOpen.Name]);
        Assert.Same(garage, garage.m_door.m_garage);
    }

    [Fact]
    public void Handlers_call_the_nearest_component_of_their_class()
    {
        SceneObject page = SceneObject.Clone(
            Read("view page : Car", "group box : Car|  button a click=Car.Take|  toggle b change=Car.TakeValue|  slider c change=Car.TakeNothing"));
        Transform box = page.Transform.Find("box")!;
        // The value 0 is passed, yet Take must receive the button's node and so append "a".
        // TakeValue gets the value and appends "True", TakeNothing gets no argument and appends
        // "!".
        box.Find("a")!.GetComponent<UIButton>()!.CallHandlers("click", 0);
        box.Find("b")!.GetComponent<UIToggle>()!.CallHandlers("change", true);
        box.Find("c")!.GetComponent<UISlider>()!.CallHandlers("change", 0.5f);
        // Both objects carry a Car; the outer one has to stay silent because the search upwards
        // ends at "box".
        Assert.Equal(("aTrue!", ""), (box.GetComponent<Car>()!.Heard, page.GetComponent<Car>()!.Heard));
    }

    [Fact]
    public void Computed_templates_stand_beside_written_ones()
    {
        Templates.Register("computed", () => new SceneObject("computed", typeof(Light)));
        Assert.True(Templates.Find("computed")!.IsTemplate);
        // Finding twice must give the same object, so the result of the factory is kept and not
        // built anew at each call.
        Assert.Same(Templates.Find("computed"), Templates.Find("computed"));
        Assert.Equal(3, Read("model root", "use computed lamp pos=3,0").Transform.Find("lamp")!.GetComponent<Light>()!.Transform.LocalPosition.X);
        Assert.Contains("computed", Templates.Names);
        Assert.Null(Templates.Find("nowhere"));
    }
}
