using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Tests.Services;

public sealed class CloudStorageTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory();
    private readonly DefaultCloudStorage _cloud;

    public CloudStorageTests() => _cloud = new DefaultCloudStorage(new LocalFolderStorage(_folder.FullName));

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    public async Task WhatIsWrittenCanBeReadUntilItIsDeleted()
    {
        Assert.True((await _cloud.Write([1, 2, 3])).IsSuccess);
        Assert.Equal([1, 2, 3], (await _cloud.Read()).Data);

        Assert.True((await _cloud.Delete()).IsSuccess);
        Assert.Equal(new CloudStorageReadResult(CloudStorageRequestStatus.NotFound), await _cloud.Read());
    }

    [Fact]
    public async Task AFolderThatCannotBeWrittenIsAStatusNotAFailure()
    {
        File.WriteAllText(Path.Combine(_folder.FullName, "CloudStorage"), "in the way");

        Assert.Contains("CloudStorage", (await _cloud.Write([1])).ErrorMessage);
    }
}
