/*
 * Checks the Lua machine that runs scripts: what they can reach, how errors are reported, how
 * runaway scripts end and how calls pass between Lua and C#. The loader given to LuaEnv knows a
 * single module, Broken, and returns null for other names. Scripts go in through DoString under
 * the name "test", which the expected messages repeat with a line number.
 */
using com.stonecrow.vyr.commands;
using com.stonecrow.vyr.lua;
using com.stonecrow.vyr.messages.common;

[Collection("engine")]
public sealed class LuaEnvTests : IDisposable
{
    private readonly LuaEnv m_lua = new(name => name == "Broken" ? ("Broken.lua.txt", "local a\nreturn a.b") : null);

    public void Dispose() => m_lua.Dispose();

    /// <summary>
    /// A missing name is nil, so assert raises an error; a name within reach would pass it and fail
    /// the test.
    /// </summary>
    [Theory]
    [InlineData("io")]
    [InlineData("os")]
    [InlineData("debug")]
    [InlineData("load")]
    [InlineData("dofile")]
    [InlineData("FixedTexts.GetType")]
    public void Scripts_reach_nothing_but_the_exports(string name) =>
        Assert.Throws<LuaScriptException>(() => m_lua.DoString($"assert({name})", "test"));

    [Fact]
    public void An_error_names_file_and_line() =>
        Assert.Contains("Broken.lua.txt:2", Assert.Throws<LuaScriptException>(() => m_lua.DoString("require 'Broken'", "test")).Message);

    [Theory]
    [InlineData("local = 1")]
    [InlineData("error('no')")]
    [InlineData("FixedTexts.Get({}, 1, 2)")]
    [InlineData("require('rapidjson').decode('{')")]
    public void Every_kind_of_error_names_its_line(string line) =>
        Assert.Contains("test:2", Assert.Throws<LuaScriptException>(() => m_lua.DoString("local a\n" + line, "test")).Message);

    /// <summary>
    /// In the first script pcall catches the error inside an endless loop, so the stop must hold
    /// even when the script swallows it. The others go on by goto, tail call, growing stack, nested
    /// pcall and a callback from table.sort.
    /// </summary>
    [Theory]
    [InlineData("while true do pcall(function() while true do end end) end")]
    [InlineData("::again:: goto again")]
    [InlineData("local function f() return f() end f()")]
    [InlineData("local function f() return 1 + f() end f()")]
    [InlineData("local function f() assert(pcall(f)) end f()")]
    [InlineData("table.sort({ 1, 2, 3 }, function() repeat until false end)")]
    public void An_endless_script_is_stopped_and_the_machine_goes_on(string script)
    {
        m_lua.TimeLimit = TimeSpan.FromMilliseconds(50);
        Assert.Contains("test:1", Assert.Throws<LuaScriptException>(() => m_lua.DoString(script, "test")).Message);
        m_lua.TimeLimit = System.Threading.Timeout.InfiniteTimeSpan;
        m_lua.DoString("function Sum(a, b) return a + b end", "test");
        Assert.Equal(5, m_lua.Require("Sum").Call<int>(2, 3));
    }

    [Fact]
    public void A_script_replaces_the_handler_of_a_command()
    {
        CommonAnswer.RegisterNewCommand("PROBE", (_, _) => Assert.Fail("The replaced handler ran."));
        m_lua.DoString("""
            CommonAnswer.RegisterNewCommand("PROBE", function(result)
                local count = require("rapidjson").decode(result).count
                function Count() return count end
            end)
            """, "test");
        CommonAnswer.ProcessCommonAnswer(new IdsCommonAnswer { Command = "PROBE", Result = """{"count":7}""", ErrorCode = "" });
        // The registry is static and the handler lives in this machine, so it is taken out before
        // the machine is disposed.
        CommonAnswer.RemoveNewCommand("PROBE");
        Assert.Equal(7, m_lua.Require("Count").Call<int>());
    }
}
