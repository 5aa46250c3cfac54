using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;
using GeneratedCommon.Serialization.Json;
using Pelvane.Gloamvale;

namespace Gloamvale.Tests.MasterData;

public sealed class ApiRecordTests
{
    public static TheoryData<object, string, string> Messages => new()
    {
        { new GetItemMastersRequest(new("3", null)), "0101A133", """{"option":{"version":"3"}}""" },
        { new GetItemMastersRequest(), "00", "{}" },
        { new GetServerUrlRequest("1.2", ClientPlatformType.Android), "03A3312E3202", """{"client_version":"1.2","client_platform":2}""" },
        { new GetShopMastersResponse([]), "0100", """{"masters":[]}""" },
        { new GetShopMastersResponse([null!]), "0101C0", """{"masters":[null]}""" },
        { new GetDateTimeNowResponse(new(1900, 1, 1, 0, 0, 1, TimeSpan.Zero)), "01CD03E8", """{"now":"1900/01/01 09:00:01"}""" },
        { new GetResourceSettingResponse(null, [new("1", null)], null), "020101A131", """{"resources":[{"version":"1"}]}""" },
        { new GetMasterVersionResponse(new() { Item = "3" }), "01CD0800A133", """{"master_version":{"item":"3"}}""" },
    };

    [Theory]
    [MemberData(nameof(Messages), DisableDiscoveryEnumeration = true)]
    public void AServerFindsWhatItExpects(object message, string bytes, string json)
    {
        Assert.Equal(bytes, Convert.ToHexString(MessagePackSerializerFactory.Instance.SerializeToBytes(message)));
        Assert.Equal(json, JsonSerializerFactory.Serialize(message)!.Replace("\\/", "/"));
    }
}
