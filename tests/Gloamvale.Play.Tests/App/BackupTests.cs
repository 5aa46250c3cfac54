using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Startup;

namespace Gloamvale.Play.Tests.App;

public sealed class BackupTests : IDisposable
{
    private const string BackupFile = "CloudStorage/gloamvale_savedata";

    private readonly DataFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARestoreBringsBackTheOldState(bool isEverythingElseLost)
    {
        using (var host = new GameHost(_folder.Path))
        {
            BackUp(host, gold: 123);
            host.Game.ItemModel.AddGold(1000);
            host.Game.Change(SyncDifference.Update(nameof(SyncRepository.TotalDungeonPlayTimeSeconds), 1));
        }

        foreach (var other in Directory.GetDirectories(_folder.Path).Where(folder => isEverythingElseLost && !folder.EndsWith("CloudStorage")))
        {
            Directory.Delete(other, recursive: true);
        }

        using (var host = new GameHost(_folder.Path))
        {
            var title = host.AwaitPage<StartupTitlePage>();
            host.Click("Backup", "Restore Backup", "Restore");
            if (!isEverythingElseLost)
            {
                host.AwaitPart("You have played longer");
                host.Click(TermDefinition.Common.Ok);
            }

            host.Await(TermDefinition.TitleSettingDialog.RestoreFromCloudIsSuccessful);
            host.Click(TermDefinition.Common.Close);
            host.StepUntil(() => host.AwaitPage<StartupTitlePage>() != title);
        }

        using var next = new GameHost(_folder.Path);
        next.AwaitPage<StartupTitlePage>();
        Assert.Equal((123, true), (next.Game.ItemModel.Gold.Item, next.Game.DungeonModel.IsTutorialCleared));
    }

    [Fact]
    public void ADamagedBackupIsCalledSoAndNotReplacedWithoutAQuestion()
    {
        using var host = new GameHost(_folder.Path);
        BackUp(host, gold: 5);
        var damaged = File.ReadAllBytes(_folder[BackupFile]);
        damaged[40] ^= 1;
        File.WriteAllBytes(_folder[BackupFile], damaged);

        host.Click("Restore Backup");
        host.Await("The backup is damaged.");
        host.Click(TermDefinition.Common.Close, "Back Up");
        host.AwaitPart("Replace it anyway?");
        host.Click(TermDefinition.Common.Cancel);

        Assert.Equal(damaged, File.ReadAllBytes(_folder[BackupFile]));
    }

    [Fact]
    public void WhatKeepsABackupFromWorkingIsSaid()
    {
        using var host = new GameHost(_folder.Path);
        host.AwaitPage<StartupTitlePage>();
        host.Click("Backup");
        AssertRefused("Back Up", TermDefinition.TitleSettingDialog.SaveToCloudIsTutorialNotClearedError);
        AssertRefused("Restore Backup", TermDefinition.TitleSettingDialog.CloudDataNotFound);

        host.ExpectsErrors = true;
        Directory.CreateDirectory(_folder[BackupFile]);
        AssertRefused("Restore Backup", "couldn't be read");
        Assert.Single(host.TakeErrors());

        host.BeginRun();
        host.Run!.QuitDungeon(isSaveInterruptionData: true);
        host.AwaitPage<StartupTitlePage>();
        host.Click("Backup");
        AssertRefused("Back Up", TermDefinition.TitleSettingDialog.SaveToCloudIsDungeonSuspendedError);
        AssertRefused("Restore Backup", TermDefinition.TitleSettingDialog.RestoreFromCloudIsDungeonSuspendedError);

        void AssertRefused(string row, string reason)
        {
            host.Click(row);
            host.AwaitPart(reason);
            host.Click(TermDefinition.Common.Close);
        }
    }

    private static void BackUp(GameHost host, int gold)
    {
        host.SkipBeginning();
        host.Game.ItemModel.AddGold(gold);
        host.Click("Backup", "Back Up");
        host.Await(TermDefinition.CloudSaveAndRestoreDialog.DescriptionIsSaveToCloud);
        host.Click("Back Up");
        host.Await(TermDefinition.TitleSettingDialog.SaveToCloudIsSuccessful);
        host.Click(TermDefinition.Common.Close);
    }
}
