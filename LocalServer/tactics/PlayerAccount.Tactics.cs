namespace LocalServer.Accounts;

internal sealed partial class PlayerAccount
{
    /// <summary>The plans as clients keep them.</summary>
    public string BoostPlans { get; set; } =
        """
        {"current_plan":1,
         "plan1":{"skill1":1,"skill2":2,"skill3":3,"skill4":4,"skill5":5,"skill6":6,"skill7":7,"skill8":8,"plan_name":"自定义方案一"},
         "plan2":{"skill1":1,"skill2":2,"skill3":3,"skill4":4,"skill5":5,"skill6":6,"skill7":7,"skill8":8,"plan_name":"自定义方案二"}}
        """;
}
