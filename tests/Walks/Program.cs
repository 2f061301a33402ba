using Walks;

// Without arguments all walks run, each in a process of its own; with names, those.
return args switch
{
    ["--play", var name] => WalkProcess.Lead(name),
    ["--follow", var name, .. var place] => WalkProcess.Follow(name, place),
    ["--close-at", var moment, var dataFolder] => ClosingWalk.CloseAt(int.Parse(moment), dataFolder),
    _ => WalkRunner.Run(args),
};
