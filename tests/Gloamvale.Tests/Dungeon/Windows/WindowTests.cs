using Pelvane.Gloamvale.UI;
using PvCommon;
using Quarn;

namespace Gloamvale.Tests.Dungeon.Windows;

public sealed class WindowTests
{
    [Fact]
    public void EveryModelFindsItsWindowByName()
    {
        Boot.Start();
        GameTemplates.Add(World.Current.Resources);
        var models = typeof(GameTemplates).Assembly.GetTypes()
            .Where(static type => !type.IsAbstract && type.Name.EndsWith("DialogModel", StringComparison.Ordinal))
            .Select(static type => type.Name[..^"Model".Length])
            .ToArray();

        Assert.NotEmpty(models);
        Assert.All(models, static name => Assert.True(World.Current.Resources.Contains("Dialogs/" + name), name));
    }
}
