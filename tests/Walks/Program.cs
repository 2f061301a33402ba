using Walks;

// Without arguments all walks run, each in a process of its own; with names, those.
return args switch
{
    ["--play", var name] => WalkProcess.Lead(name),
    ["--follow", var name, .. var place] => WalkProcess.Follow(name, place),
    _ => WalkRunner.Run(args),
};
