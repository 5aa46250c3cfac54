namespace PvCommon.Tests.Records;

public class BindablePropertyTests
{
    [Fact]
    public void APropertyAnnouncesNewValuesOnceTheyAreStored()
    {
        var model = new Purse();
        var announced = new List<(object?, int)>();
        model.PropertyChanged += (_, change) => announced.Add((change, model.Gold));

        model.Earn(5);
        model.Earn(0);

        Assert.Equal([(Purse.GoldProperty, 5)], announced);
        Assert.Equal("Gold", Purse.GoldProperty.PropertyName);
    }
}
