using System.Runtime.CompilerServices;
using Gloamvale.Content.Pictures.Figures;

namespace Gloamvale.Content.Pictures.Heroes;

/// <summary>A further hero. All have the first one's joints and size of head, so that every motion, sword and hat fits them.</summary>
internal abstract class Companion(string name, [CallerFilePath] string source = "") : Figure(name, source)
{
    private static readonly Hero First = new();

    public override IReadOnlyList<Motion> Motions => First.Motions;

    public override Gear Gear(Pose pose) => First.Gear(pose);
}
